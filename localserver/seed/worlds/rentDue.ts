/*
 * Builds the seeded world of an inherited house whose tenants pay in memories, with every story
 * text chosen by t between Chinese and English. The setting's rules drive the rest: uncounted
 * floors return in the first house rule, in the letter to floor four and a half and in the
 * landlord's goal, and the jars in the cellar become a variable of the player. Two variables come
 * from the shared helpers, while the third is written out by hand.
 */
import { bar, currency } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The jars variable is spelled out because it is neither a bar nor a currency: a plain number
 * shown as a pill, with a floor of 0 and no upper limit given. It starts at 44, the same number as
 * the house. Its label follows t, but labelEn is English in both languages, so a renamed label has
 * to be changed in both places. The clue texts depend on each other too: the description says six
 * floors, and the opening scene puts noises on one where nobody lives.
 */
export const rentDue = (t: Say): WorldSeed => ({
  slug: 'rent-due',
  author: 'lamp',
  publishedDaysAgo: 19,
  plays: { day: 604, week: 3920, all: 21_540 },
  rating: { average: 4.6, count: 745 },
  favorites: 3120,
  turns: 488_700,
  record: {
    title: t('收租日', 'Rent Day'),
    blurb: t(
      '外婆留给你一栋旧楼。四楼的房客从不拖欠，只是每月付的都是别人的记忆。',
      'Your grandmother left you an old apartment house. The tenant on the fourth floor always pays on time, only never with his own memories.',
    ),
    description: t(
      '梧桐里 44 号，六层，没有电梯，门铃只在半夜响。你是新房东，手里有一串钥匙和一份房客守则。守则第一条：不要数楼层。',
      'Number 44, Plane Tree Lane: six floors, no lift, and a bell that only rings after midnight. You are the new landlord, with a ring of keys and a set of house rules. Rule one: do not count the floors.',
    ),
    genres: [t('都市', 'Urban'), t('悬疑', 'Mystery'), t('怪谈', 'Weird fiction')],
    category_ids: ['urban', 'mystery', 'original', 'weird'],
    writing_preferences: { preset_id: 'suspense_reserved', style_origin_id: 'suspense_reserved' },
    pov: '第一人称',
    world_setting: t(
      '城市很普通，楼不普通。房客们把付不起的东西当作房租：一段童年、一种恐惧、一个名字。外婆把它们收在地下室的玻璃罐里，按门牌号排好。罐子不能打开，也不能空着。',
      'The city is ordinary. The house is not. Tenants pay with what they cannot afford to keep: a childhood, a fear, a name. Your grandmother stored it all in glass jars in the cellar, sorted by flat number. The jars must never be opened, and never stand empty.',
    ),
    opening_scene: {
      location: t('梧桐里 44 号门厅', 'The hallway of number 44'),
      scene_description: t(
        '搬进来的第一夜，信箱里多了一封信，收件人是「四楼半」。',
        'Your first night here. There is a letter in the box, addressed to “Floor four and a half”.',
      ),
      immediate_trigger: t(
        '楼上传来搬家具的声音。那一层没有住人。',
        'Someone is moving furniture upstairs. Nobody lives on that floor.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'landlord',
        type: 'character',
        name: t('梁一禾', 'June Calloway'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('继承旧楼的新房东', 'Heir to an old house'),
        personality: t(
          '嘴上说不信，身体很诚实。',
          'Does not believe a word of it, and sleeps with the light on.',
        ),
        goal: t('弄清外婆为什么不许数楼层。', 'Find out why the floors must not be counted.'),
      },
      {
        entity_id: 'tenant-four',
        type: 'character',
        tier: 'core',
        name: t('周先生', 'Mr. Arkwright'),
        role: t('四楼房客', 'Tenant, fourth floor'),
        appearance: t(
          '西装过时三十年，却像昨天才熨过。',
          'A suit thirty years out of date and ironed this morning.',
        ),
        personality: t(
          '礼貌，记得所有人的生日，除了自己的。',
          'Polite. Knows everybody’s birthday but his own.',
        ),
        goal: t('续租到自己想起来是谁为止。', 'Stay until he remembers who he is.'),
      },
      {
        entity_id: 'fixer',
        type: 'character',
        tier: 'core',
        name: t('老丁', 'Dinah'),
        role: t('水电工', 'Handywoman'),
        appearance: t('工具箱里有一把桃木扳手。', 'Carries a wrench carved from peach wood.'),
        personality: t('收费贵，口风紧。', 'Charges a lot and says little.'),
        goal: t('把五楼的管子接回这个世界。', 'Connect the fifth-floor pipes to this world again.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          calm: bar(t, '镇定', 'Composure', 60),
          cash: currency(t, '现金', 'Cash', 1200),
          jars: {
            type: 'number',
            label: t('记忆罐', 'Jars'),
            labelEn: 'Jars',
            group: 'status',
            display: 'pill',
            min: 0,
            default: 44,
          },
        },
      },
    },
  },
});
