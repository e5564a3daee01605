/*
 * Describes a mystery world in which the player sorts Dr. Watson's unpublished cases, as a
 * function that produces it in the language of the caller. Prose, names and genres pass through t,
 * whereas category ids, preset ids and pov are written as plain values and stay the same in both
 * languages. The figures at the top end up as the stored world's play, rating, favourite and turn
 * counts. The two variables at the bottom come from the shared bar builder.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The slug and the entity ids double as file names: worldSeeds.ts derives covers/baker-street.webp
 * and portraits/baker-street/watson.webp from them, so renaming either means renaming the pictures
 * too. The id archivist also occurs among the system avatars, but that one lies in the
 * outer-gate-ledger folder and the two do not clash. Insight starts at 35 and reputation at 50,
 * both on a scale from 0 to 100.
 */
export const bakerStreet = (t: Say): WorldSeed => ({
  slug: 'baker-street',
  author: 'lamp',
  publishedDaysAgo: 52,
  plays: { day: 265, week: 1710, all: 14_380 },
  rating: { average: 4.6, count: 534 },
  favorites: 2010,
  turns: 287_900,
  record: {
    title: t('贝克街未归档', 'Baker Street, Unfiled'),
    blurb: t(
      '华生医生的铁皮箱里有一叠他不肯发表的案子。你是来替他整理箱子的人。',
      'In Dr. Watson’s tin box lies a stack of cases that he refused to publish. You have been hired to sort the box.',
    ),
    description: t(
      '每份档案缺一页，每缺一页就有一位访客。福尔摩斯说他已经退休养蜂，可烟斗还是热的。',
      'Each file lacks a page, and for each missing page there is a visitor. Holmes claims to have retired to his bees, yet the pipe is warm.',
    ),
    genres: [t('同人', 'Fan works'), t('推理', 'Mystery'), t('历史', 'Historical')],
    category_ids: ['fanfic', 'mystery', 'historical', 'western'],
    writing_preferences: { preset_id: 'suspense_reserved', style_origin_id: 'suspense_reserved' },
    pov: '第一人称',
    reference_knowledge: {
      source_works: [t('福尔摩斯探案集', 'The Adventures of Sherlock Holmes')],
    },
    world_setting: t(
      '一九〇五年的伦敦，雾比真相厚。考克斯银行的金库里放着华生的旧箱子，箱盖写着他的名字。谁先拼齐那些缺页，谁就能改写一位大侦探的名声。',
      'London, 1905; the fog is thicker than the truth. In the vaults of Cox and Co. stands a battered box with Watson’s name on the lid. Whoever completes the missing pages can rewrite a great detective’s reputation.',
    ),
    opening_scene: {
      location: t('贝克街 221 号乙', '221B Baker Street'),
      scene_description: t(
        '第一份档案叫《不肯报时的钟》。最后一页被整齐地裁走了，裁口还是新的。',
        'The first file is called “The Clock That Would Not Strike”. Its last page has been cut out neatly, and the cut is fresh.',
      ),
      immediate_trigger: t('楼下的钟敲了十三下。', 'Downstairs a clock strikes thirteen.'),
    },
    initial_entities: [
      {
        entity_id: 'archivist',
        type: 'character',
        name: t('艾达·派克', 'Ada Pike'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('档案整理员', 'Archivist'),
        personality: t('见到缺页就睡不着。', 'Cannot sleep over a missing page.'),
        goal: t('让每份档案都有结尾。', 'Give every file its ending.'),
      },
      {
        entity_id: 'watson',
        type: 'character',
        tier: 'core',
        name: t('约翰·华生', 'John Watson'),
        role: t('医生', 'Physician'),
        appearance: t(
          '胡子花白，走路仍有军人的样子。',
          'A greying moustache and still the walk of a soldier.',
        ),
        personality: t('诚实，但很会省略。', 'Honest, and a master of leaving things out.'),
        goal: t('保护老朋友的一个错误。', 'Protect an old friend’s one mistake.'),
      },
      {
        entity_id: 'holmes',
        type: 'character',
        tier: 'core',
        name: t('夏洛克·福尔摩斯', 'Sherlock Holmes'),
        role: t('退休侦探', 'Retired detective'),
        appearance: t('瘦高，袖口沾着蜂蜡。', 'Tall and thin, with beeswax on his cuffs.'),
        personality: t(
          '自称不再关心案子，三句话不离案子。',
          'Says he is done with cases, and speaks of nothing else.',
        ),
        goal: t('看看你能不能自己发现。', 'See whether you can find it out yourself.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          insight: bar(t, '洞察', 'Insight', 35),
          reputation: bar(t, '名声', 'Reputation', 50),
        },
      },
    },
  },
});
