/*
 * Describes a slow romance by post at a winter lighthouse as one seed object, built afresh on each
 * call from the t that is passed in. The outer fields hold listing figures, and record holds the
 * story. Its player_config goes beyond variables: communication_system presents the exchange as
 * letters, and milestones_system names the goals and endings of the winter. These parts are tied
 * together by their content, not by references in code. The supply boat, for example, appears in
 * the blurb, the setting, the letter flavour text and the skipper's role, so a change to how the
 * post travels has to be carried through all of them by hand.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * Of the four milestones, three are endings and carry is_ending: true. The first, two_of_us,
 * leaves the flag out, so reading it gives undefined and not false; a strict comparison with false
 * would miss it. The word “Ending:” in a title is ordinary text in both languages and is not
 * derived from the flag, so turning a milestone into an ending means editing the flag and both
 * titles. Milestone ids are plain strings outside t and therefore do not change with the wording.
 * In communication_system, label and flavor go through t, while icon, skin, channel and
 * entryPlacement are fixed values.
 */
export const lighthouseLetters = (t: Say): WorldSeed => ({
  slug: 'lighthouse-letters',
  author: 'tide',
  publishedDaysAgo: 33,
  plays: { day: 287, week: 2140, all: 17_230 },
  rating: { average: 4.9, count: 612 },
  favorites: 3980,
  turns: 371_050,
  record: {
    title: t('灯塔来信', 'Letters to the Lighthouse'),
    blurb: t(
      '补给船每十天来一次。船上总有一封信，写信的人从没说过自己是谁。',
      'The supply boat comes every ten days. There is always one letter on board, and its writer has never said who they are.',
    ),
    description: t(
      '你接下北礁灯塔一整个冬天的看守工作。这里有风、罐头、一台时好时坏的电台，还有一个愿意听你说话的陌生人。春天之前，你们会见面吗？',
      'You have taken the winter watch at North Reef light. There is wind, tinned food, a radio with moods, and a stranger who wants to hear from you. Will you meet before spring?',
    ),
    genres: [t('恋爱', 'Romance'), t('日常', 'Slice of life')],
    category_ids: ['romance', 'slice_of_life', 'original', 'all_orientations'],
    writing_preferences: { preset_id: 'light_daily', style_origin_id: 'light_daily' },
    narrative_pacing: 'detailed',
    pov: '第二人称',
    world_setting: t(
      '北礁离最近的镇子四小时水路。信件由补给船「好脾气号」来回带，天气坏时会晚到，有时两封一起来。电台每晚九点有十分钟信号。慢，是这里唯一的规矩。',
      'North Reef lies four hours by boat from the nearest town. The supply boat Good Temper carries the post; in bad weather letters come late, sometimes two at once. The radio has ten minutes of signal at nine each night. Slowness is the only rule.',
    ),
    opening_scene: {
      location: t('北礁灯塔', 'North Reef light'),
      scene_description: t(
        '第一场雪落进海里，没有声音。补给箱底压着一封没有署名的信。',
        'The first snow falls into the sea without a sound. At the bottom of the supply crate lies an unsigned letter.',
      ),
      immediate_trigger: t(
        '信上只有一句话：「昨晚你的灯闪了四次，是在叫人吗？」',
        'It holds a single line: “Your light blinked four times last night. Were you calling someone?”',
      ),
    },
    initial_entities: [
      {
        entity_id: 'watch',
        type: 'character',
        name: t('夏越', 'Rowan Hale'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('一个冬天的灯塔看守', 'Keeper for one winter'),
        personality: t('话都写在纸上。', 'Says everything on paper and nothing aloud.'),
        goal: t('想清楚春天以后去哪里。', 'Decide where to go in spring.'),
      },
      {
        entity_id: 'writer',
        type: 'character',
        tier: 'core',
        name: t('写信的人', 'The Correspondent'),
        role: t('陌生人', 'Stranger'),
        appearance: t(
          '你只见过字迹：向左倾，墨水很淡。',
          'You know only the handwriting: it leans left, in pale ink.',
        ),
        personality: t(
          '好奇、温柔，会把问题留到下一封。',
          'Curious and gentle, and saves the real question for the next letter.',
        ),
        goal: t('在冰封之前说出一件事。', 'Say one thing before the ice closes the strait.'),
      },
      {
        entity_id: 'skipper',
        type: 'character',
        tier: 'secondary',
        name: t('海婶', 'Skipper Bess'),
        role: t('补给船船长', 'Supply boat skipper'),
        appearance: t(
          '毛线帽自己织的，每年加一圈。',
          'A knitted cap that grows by one row a year.',
        ),
        personality: t(
          '从不拆别人的信，但会掂一掂。',
          'Never opens other people’s letters. Weighs them, though.',
        ),
        goal: t('让两个慢性子见上一面。', 'Get two slow people into one room.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      communication_system: {
        dialogue_defaults_version: 1,
        enabled: true,
        label: t('信件', 'Letters'),
        icon: 'scroll',
        skin: 'minimal',
        channel: 'scroll',
        flavor: t('信由补给船带来。', 'Letters travel by supply boat.'),
        entryPlacement: 'topbar',
        allowPlayerInitiatedChat: true,
      },
      variable_schema: {
        vars: {
          warmth: bar(t, '炉火', 'Warmth', 70),
          solitude: bar(t, '孤独', 'Solitude', 45),
        },
      },
      milestones_system: {
        label: t('冬天', 'Winter'),
        items: [
          {
            id: 'two_of_us',
            title: t('两个人', 'Two of Us'),
            hint: t('熬过一夜风暴。', 'Last a night of storm.'),
          },
          {
            id: 'ending_ice',
            title: t('结局：两把椅子', 'Ending: Two Chairs'),
            hint: t('走过去。', 'Walk.'),
            is_ending: true,
          },
          {
            id: 'ending_sound',
            title: t('结局：听得见的灯', 'Ending: A Light That One Can Hear'),
            hint: t('让灯有声音。', 'Give the light a voice.'),
            is_ending: true,
          },
          {
            id: 'ending_spring',
            title: t('结局：超重了', 'Ending: Over the Limit'),
            hint: t('等到三月。', 'Wait for March.'),
            is_ending: true,
          },
        ],
      },
    },
  },
});
