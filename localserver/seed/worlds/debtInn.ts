/*
 * Describes a wuxia world about running an inn where guests without money pay in sword moves.
 * Calling the function with a language function yields the whole seed, from listing figures to
 * opening scene, cast and player variables. The variables mirror the premise: silver for the old
 * debts, renown for the house, and a count of moves for what guests leave behind. They come from
 * three definitions with different limits, so they should not be treated alike.
 */
import { bar, currency } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The slug differs from the title, and ids and pictures follow the slug: the cover is
 * covers/debt-inn.webp whatever the inn is called. The moves variable is written out by hand
 * because neither builder fits. It belongs to the status group like a bar, but it is a count that
 * starts at 1, shows as a pill and has no max, whereas bar would cap it at 100 and currency would
 * file it under money. Silver starts at 20 without a ceiling, and renown at 25 out of 100. The
 * dishwasher's age is a string, and as plain digits it needs no translation.
 */
export const debtInn = (t: Say): WorldSeed => ({
  slug: 'debt-inn',
  author: 'teahouse',
  publishedDaysAgo: 88,
  plays: { day: 198, week: 1540, all: 22_760 },
  rating: { average: 4.7, count: 830 },
  favorites: 3340,
  turns: 519_000,
  record: {
    title: t('一剑客栈', 'The Inn of One Sword'),
    blurb: t(
      '江湖规矩：付不起房钱，就留下一招。你刚盘下这家客栈，后院已经埋了三百招。',
      'The custom of the road: who cannot pay for the room leaves one sword move behind. You have just bought the inn. Three hundred moves are buried in its yard.',
    ),
    description: t(
      '白天卖酒，夜里收剑招。仇家同住一层楼，盟主的女儿在厨房洗碗，账上还欠着一位死人的房钱。开门迎客吧，掌柜的。',
      'By day you sell wine, by night you collect sword moves. Sworn enemies share a landing, the alliance leader’s daughter washes dishes, and the books still owe a dead man his change. Open the door, innkeeper.',
    ),
    genres: [t('武侠', 'Wuxia'), t('经营', 'Management'), t('群像', 'Ensemble')],
    category_ids: ['wuxia', 'original', 'management', 'ensemble'],
    writing_preferences: { preset_id: 'wuxia_jianghu', style_origin_id: 'wuxia_jianghu' },
    pov: '第三人称',
    world_setting: t(
      '官道在此分岔，往北是门派，往南是王法。客栈立着一块石碑：「进门不问姓，出门不带剑。」碑是真的，规矩也是真的，只是没人知道当年是谁立的。',
      'The highway forks here: north to the sects, south to the law. A stone by the door reads: “No names when you enter, no blades when you leave.” The stone is real and so is the rule. Nobody knows who set it.',
    ),
    opening_scene: {
      location: t('一剑客栈', 'The inn'),
      scene_description: t(
        '大雪封路，只剩一间房。门口站着两位客人，各自按着剑。',
        'Snow has closed the road and there is one room left. Two guests stand in the doorway, each with a hand on a sword.',
      ),
      immediate_trigger: t('他们同时说：「这间我要了。」', 'Both say at once: “I will take it.”'),
    },
    initial_entities: [
      {
        entity_id: 'innkeeper',
        type: 'character',
        name: t('燕归来', 'Yan Guilai'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('客栈新掌柜', 'New innkeeper'),
        personality: t('算盘打得响，剑藏得深。', 'Loud with the abacus, quiet about the sword.'),
        goal: t('还清客栈的旧债。', 'Pay off the inn’s old debts.'),
      },
      {
        entity_id: 'dishwasher',
        type: 'character',
        tier: 'core',
        name: t('小碗', 'Little Bowl'),
        role: t('洗碗工', 'Dishwasher'),
        age: '19',
        appearance: t(
          '手上有剑茧，碗却总是打破。',
          'A swordswoman’s calluses, and a trail of broken bowls.',
        ),
        personality: t('嘴硬，吃软。', 'Hard to argue with, easy to feed.'),
        goal: t('不被父亲找到。', 'Not to be found by her father.'),
      },
      {
        entity_id: 'guest',
        type: 'character',
        tier: 'core',
        name: t('断江客', 'The River-Cutter'),
        role: t('常客', 'Regular guest'),
        appearance: t('独臂，用筷子也能使剑。', 'One arm, and deadly with chopsticks.'),
        personality: t(
          '欠房钱三年，救过客栈四次。',
          'Three years behind with the rent; has saved the inn four times.',
        ),
        goal: t('等一个约了十年的人。', 'Waits for someone ten years late.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          silver: currency(t, '银两', 'Silver', 20),
          renown: bar(t, '名声', 'Renown', 25),
          moves: {
            type: 'number',
            label: t('剑招', 'Moves'),
            labelEn: 'Moves',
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
