import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/** Belongs to the account that is ready to use: it earns royalties and has comments to answer. */
export const snowLinePost = (t: Say): WorldSeed => ({
  slug: 'snow-line-post',
  author: 'me',
  publishedDaysAgo: 21,
  plays: { day: 38, week: 264, all: 1_912 },
  rating: { average: 4.6, count: 87 },
  favorites: 214,
  turns: 31_450,
  record: {
    title: t('雪线邮局', 'The Snow Line Post Office'),
    blurb: t(
      '海拔四千二百米的邮局，每天只有一封信。收件人还没有出生。',
      'A post office at four thousand two hundred metres gets one letter a day. The person it is addressed to has not been born yet.',
    ),
    description: t(
      '你在最高的邮局值一个冬天的班。信会从明年、后年，甚至更远的地方寄来。可以拆，可以送，可以烧。每个选择，都有人在山下等着。',
      'You are on winter duty at the highest post office in the country. Letters arrive from next year, the year after, and further. You may open them, deliver them, or burn them. Down the mountain, somebody is waiting for each choice.',
    ),
    genres: [t('奇幻', 'Fantasy'), t('日常', 'Slice of life')],
    category_ids: ['original', 'slice_of_life', 'fantasy', 'no_cp'],
    writing_preferences: { preset_id: 'light_daily', style_origin_id: 'light_daily' },
    narrative_pacing: 'detailed',
    pov: '第二人称',
    allow_copy: true,
    world_setting: t(
      '雪线以上，时间走得慢。邮局有一只炉子、一匹叫「挂号」的矮马和一本收件登记册。册子里最早的一条，写于邮局盖好之前。',
      'Above the snow line time runs slowly. The post office has a stove, a pony called Registered, and a delivery book whose first entry was written before the house was built.',
    ),
    opening_scene: {
      location: t('雪线邮局', 'The post office'),
      scene_description: t(
        '炉火噼啪，窗外什么都看不见。邮袋里只有一封信，邮戳是后年的。',
        'The stove crackles and there is nothing to see outside. The bag holds one letter, postmarked the year after next.',
      ),
      immediate_trigger: t(
        '「挂号」对着信打了个响鼻，往后退了一步。',
        'Registered snorts at the letter and takes a step back.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'postmaster',
        type: 'character',
        name: t('何晚', 'Tamsin Vale'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('一个冬天的邮局局长', 'Postmaster for one winter'),
        personality: t(
          '守信，怕冷，爱自言自语。',
          'Keeps promises, hates the cold, talks to the stove.',
        ),
        goal: t('把每封信送到该去的地方。', 'Get every letter where it should go.'),
      },
      {
        entity_id: 'herder',
        type: 'character',
        tier: 'core',
        name: t('卓玛', 'Dolma'),
        role: t('牧人', 'Herder'),
        appearance: t(
          '脸颊冻得通红，口袋里有糖。',
          'Wind-burnt cheeks, and sweets in every pocket.',
        ),
        personality: t('爽快，不信邮戳。', 'Forthright. Does not believe in postmarks.'),
        goal: t('收到哥哥的回信。', 'An answer from her brother.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          warmth: bar(t, '炉火', 'Stove', 60),
          letters: {
            type: 'number',
            label: t('待送的信', 'Letters'),
            labelEn: 'Letters',
            group: 'status',
            display: 'pill',
            min: 0,
            default: 1,
          },
        },
      },
    },
  },
});
