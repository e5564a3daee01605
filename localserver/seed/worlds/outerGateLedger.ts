/*
 * Builds the seeded world of a bankrupt sword sect, told in the language of the t it is given.
 * Public figures stand on the outer level and the playable record within, and the record's parts
 * lean on one another: the opening note warns of storehouse C, Elder He's goal is to keep it shut,
 * and a milestone is named after it. The player's variables mix one currency with two bars, and
 * the milestones add a list of things to reach, three of them endings. Nothing is kept between
 * calls, as the object literal is evaluated anew each time.
 */
import { bar, currency } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * Milestones are told apart by is_ending: storehouse_c lacks the flag and is a discovery on the
 * way, while the three ending_ items carry it. Their ids are fixed strings outside t, so a
 * milestone has the same id in Chinese and in English although its title and hint differ. The keys
 * under vars (stones, standing, deficit) are likewise independent of language, with both label
 * texts handed to the helper. The stones entry passes 12, fewer than the thirty that Ning owes the
 * clerk, so that debt matters to the story; keep the two in proportion when changing either. The
 * meta entry names a preset by id and leaves css empty.
 */
export const outerGateLedger = (t: Say): WorldSeed => ({
  slug: 'outer-gate-ledger',
  author: 'inkstone',
  publishedDaysAgo: 41,
  plays: { day: 530, week: 3310, all: 29_870 },
  rating: { average: 4.7, count: 988 },
  favorites: 4310,
  turns: 702_110,
  record: {
    title: t('外门账房', 'Ledger of the Outer Gate'),
    blurb: t(
      '你没有灵根，却被剑宗收了。他们缺的不是弟子，是会算账的人。',
      'You have no gift for cultivation, yet the Sword Sect took you in. It was never short of disciples. It was short of someone who can count.',
    ),
    description: t(
      '飞升要灵石，护山大阵要灵石，掌门的面子也要灵石。你在外门账房醒来，手边是一把算盘和三年的烂账。查清亏空，还是学会做账？山上每个人都来找你谈心。',
      'Ascension costs spirit stones. So does the mountain’s great ward, and so does the sect leader’s dignity. You wake in the counting house of the outer gate with an abacus and three years of bad books. Find the hole, or learn to hide it? Everyone on the mountain suddenly wants a quiet word.',
    ),
    genres: [t('仙侠', 'Xianxia'), t('经营', 'Management'), t('轻喜剧', 'Comedy')],
    category_ids: ['xianxia', 'original', 'management', 'comedy'],
    writing_preferences: { preset_id: 'classical_elegant', style_origin_id: 'classical_elegant' },
    narrative_pacing: 'detailed',
    pov: '第二人称',
    world_setting: t(
      '青衡剑宗立派六百年，外表仙气缭绕，库房常年见底。灵石既是修炼之资，也是通行的钱。内门练剑，外门干活；谁掌账房，谁就知道哪位长老的仙鹤是租来的。',
      'The Qingheng Sword Sect is six hundred years old, wreathed in mist and permanently broke. Spirit stones are both fuel for cultivation and money. The inner gate practises the sword, the outer gate does the work, and whoever keeps the books knows which elder’s crane is rented.',
    ),
    opening_scene: {
      location: t('外门账房', 'The counting house'),
      scene_description: t(
        '子时，账房油灯将尽。算盘上压着一张字条：「别查丙字号库。」',
        'Midnight; the oil lamp is almost out. A note lies on the abacus: “Do not look into storehouse C.”',
      ),
      immediate_trigger: t('门外有人轻轻敲了三下。', 'Someone knocks softly, three times.'),
    },
    initial_entities: [
      {
        entity_id: 'clerk',
        type: 'character',
        name: t('许清算', 'Xu Qing'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('外门新任账房', 'New bookkeeper of the outer gate'),
        personality: t('胆小，但见不得数字对不上。', 'Timid, except where numbers fail to add up.'),
        goal: t('活着把账做平。', 'Balance the books and live.'),
      },
      {
        entity_id: 'elder-he',
        type: 'character',
        tier: 'core',
        name: t('贺长老', 'Elder He'),
        role: t('掌库长老', 'Keeper of the storehouses'),
        appearance: t(
          '白须垂胸，袖子里总藏着瓜子。',
          'A white beard to the chest, and melon seeds up every sleeve.',
        ),
        personality: t('笑得越慈祥，事情越严重。', 'The kinder the smile, the worse the trouble.'),
        goal: t('让丙字号库永远关着。', 'Keep storehouse C shut for good.'),
      },
      {
        entity_id: 'ning',
        type: 'character',
        tier: 'core',
        name: t('宁照雪', 'Ning Zhaoxue'),
        role: t('内门大师姐', 'First disciple'),
        appearance: t(
          '白衣佩剑，剑鞘上贴着当铺的票。',
          'White robes, a sword, and a pawn ticket stuck to the scabbard.',
        ),
        personality: t(
          '剑快，话直，欠你三十灵石。',
          'Quick with the blade, blunt with words, and thirty stones in your debt.',
        ),
        goal: t(
          '在宗门大比前赎回自己的剑。',
          'Buy back her real sword before the grand tournament.',
        ),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      meta: { origin: 'preset', preset_id: 'official-xianxia-gold-cards' },
      variable_schema: {
        vars: {
          stones: currency(t, '灵石', 'Spirit stones', 12),
          standing: bar(t, '人缘', 'Standing', 30),
          deficit: bar(t, '亏空', 'Deficit', 75),
        },
      },
      milestones_system: {
        label: t('账目', 'Entries'),
        items: [
          {
            id: 'storehouse_c',
            title: t('丙字号库', 'Storehouse C'),
            hint: t('看看门后头是谁。', 'See who is behind the door.'),
          },
          {
            id: 'ending_paid',
            title: t('结局：两清', 'Ending: Paid in Full'),
            hint: t('给天庭开一张账单。', 'Send Heaven a bill.'),
            is_ending: true,
          },
          {
            id: 'ending_honest',
            title: t('结局：老老实实的亏空', 'Ending: An Honest Deficit'),
            hint: t('把真账念出来。', 'Read the true accounts aloud.'),
            is_ending: true,
          },
          {
            id: 'ending_beautiful',
            title: t('结局：一本漂亮的账', 'Ending: A Beautiful Set of Books'),
            hint: t('让每一笔都对得上。', 'Make everything come out.'),
            is_ending: true,
          },
        ],
      },
    },
  },
});
