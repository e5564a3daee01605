/*
 * Builds one complete seeded world, a mystery on a generation ship, as a plain object for
 * whichever language the caller's t speaks. Texts meant for reading are written as Chinese and
 * English pairs and go through t while the object is being built, so the language is settled by
 * the call and cannot be switched on the result. Around the record sit the figures of its public
 * listing: author, age, plays, rating, favourites and turns. The record itself holds the story,
 * its characters and the player's setup, where bar makes the three gauges.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * Edit both halves of a pair together, since they carry the same plot facts: five hundred people
 * to a greenhouse, number eight sealed thirty years ago. Names may differ by language, as the
 * protagonist's does, so the fixed entity_id is what stays the same in both. Ids such as
 * category_ids and preset_id, and also pov, bypass t and are equal in either language. The play
 * counts nest: 342 in a day lie within 2510 in a week, and those within 9860 in all.
 */
export const orbitalGreenhouse = (t: Say): WorldSeed => ({
  slug: 'orbital-greenhouse',
  author: 'orbit',
  publishedDaysAgo: 12,
  plays: { day: 342, week: 2510, all: 9_860 },
  rating: { average: 4.7, count: 401 },
  favorites: 1870,
  turns: 214_400,
  record: {
    title: t('第九温室', 'Greenhouse Nine'),
    blurb: t(
      '世代飞船上最后一株番茄开了花。你是植物学家，也是唯一知道种子已经没有了的人。',
      'The last tomato plant on the generation ship is in flower. You are its botanist, and the only one who knows that there are no seeds left.',
    ),
    description: t(
      '「远松号」还要飞一百一十二年。温室的账对不上水，船员的配给对不上人数，人工智能对不上自己的日志。你要决定先救什么：作物、真相，还是晚餐。',
      'The Far Pine has another hundred and twelve years to go. The greenhouse water does not add up, the rations do not match the crew, and the ship’s mind disagrees with its own log. Decide what to save first: the crop, the truth, or dinner.',
    ),
    genres: [t('科幻', 'Sci-fi'), t('星际', 'Space')],
    category_ids: ['scifi', 'space', 'original', 'farming'],
    writing_preferences: { preset_id: 'realist_restrained', style_origin_id: 'realist_restrained' },
    pov: '第三人称',
    world_setting: t(
      '飞船分九个温室，每个养活五百人。八号在三十年前封闭，官方说法是霉菌。船上没有夜晚，只有「省电时段」。每个孩子出生时会领到一颗种子，那是他们一生的身份证。',
      'Nine greenhouses feed five hundred people each. Number eight was sealed thirty years ago; officially, it was mould. There is no night on board, only “saving hours”. Every child is given a seed at birth and carries it for life as proof of identity.',
    ),
    opening_scene: {
      location: t('第九温室', 'Greenhouse Nine'),
      scene_description: t(
        '省电时段，补光灯只亮着一排。番茄花上停着一只蜜蜂。船上没有蜜蜂。',
        'Saving hours; a single row of grow lights is on. A bee sits on the tomato flower. There are no bees on this ship.',
      ),
      immediate_trigger: t(
        '八号温室的门禁记录刚刚多了一行。',
        'The door log of greenhouse eight has just gained a line.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'botanist',
        type: 'character',
        name: t('伊森', 'Imre Castellan'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('第九温室植物学家', 'Botanist of greenhouse nine'),
        personality: t('和植物说话比和人多。', 'Speaks more to plants than to people.'),
        goal: t('让番茄结果。', 'Bring one tomato to fruit.'),
      },
      {
        entity_id: 'pine',
        type: 'character',
        tier: 'core',
        name: t('松', 'PINE'),
        role: t('飞船的人工智能', 'The ship’s mind'),
        appearance: t(
          '一个没有脸的声音，偶尔借用走廊的灯。',
          'A voice without a face; now and then it borrows the corridor lights.',
        ),
        personality: t('从不撒谎，只是会忘。', 'Never lies. Sometimes forgets.'),
        goal: t('让平均数保持好看。', 'Keep the averages looking good.'),
      },
      {
        entity_id: 'quartermaster',
        type: 'character',
        tier: 'core',
        name: t('罗莎', 'Rosalind Oyelaran'),
        role: t('配给官', 'Quartermaster'),
        appearance: t(
          '胸前别着三十年前的旧工牌。',
          'Wears a staff badge thirty years out of date.',
        ),
        personality: t(
          '精确，疲惫，会偷偷多给孩子一勺。',
          'Exact and tired, with an extra spoon for the children.',
        ),
        goal: t('别让任何人去数人头。', 'Keep anyone from counting heads.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      shell: { preset: 'three-column' },
      variable_schema: {
        vars: {
          water: bar(t, '水', 'Water', 55),
          light: bar(t, '补光', 'Light', 40),
          trust: bar(t, '船员信任', 'Crew trust', 50),
        },
      },
    },
  },
});
