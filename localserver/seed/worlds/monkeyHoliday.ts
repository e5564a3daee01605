/*
 * Returns the seed data for a comedy built on Journey to the West, in which the player is the
 * clerk who records the ordeals and Sun Wukong is a supporting character. The caller's t is
 * applied to the prose while the object is being put together, and bar adds the two variables,
 * schedule and patience. The source work is named under reference_knowledge, also through t, so
 * the book's title follows the same path as the rest of the text. No other input is read, and
 * nothing outside the returned object is changed.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The number of ordeals is repeated in prose and computed nowhere: the description speaks of
 * eighty-one, in Chinese as nine nines, 9 × 9 = 81, and the clerk's goal is to hand in eighty-one
 * reports. Since the setting says that one missing ordeal voids the pilgrimage, the two figures
 * must stay equal in both languages. The player's character is the entry with is_protagonist:
 * true, 'celestial-clerk'; 'wukong' and 'demon' have a tier instead. Moving the lead to another
 * entry means moving the flag and the literal role 'protagonist' together.
 */
export const monkeyHoliday = (t: Say): WorldSeed => ({
  slug: 'monkey-holiday',
  author: 'teahouse',
  publishedDaysAgo: 27,
  plays: { day: 388, week: 2450, all: 16_900 },
  rating: { average: 4.8, count: 690 },
  favorites: 2780,
  turns: 344_200,
  record: {
    title: t('大圣请假', 'The Monkey King Takes a Day Off'),
    blurb: t(
      '取经路上第九年，孙悟空请了一天假。批假条的人是你。',
      'Nine years into the journey west, Sun Wukong asks for a day off. You are the one who has to sign the form.',
    ),
    description: t(
      '你是天庭派来的随队文书，负责登记九九八十一难。今天本该有一难，妖怪已经就位，大圣却在河边钓鱼。补一个英雄，还是改一份劫难表？',
      'You are the clerk whom Heaven sent along to record the eighty-one ordeals. Today’s is scheduled, the demon is in place, and the Great Sage has gone fishing. Find another hero, or change the timetable?',
    ),
    genres: [t('同人', 'Fan works'), t('搞笑', 'Comedy'), t('仙侠', 'Xianxia')],
    category_ids: ['fanfic', 'comedy', 'xianxia', 'ancient'],
    writing_preferences: { preset_id: 'fast_payoff', style_origin_id: 'fast_payoff' },
    narrative_pacing: 'fast',
    pov: '第一人称',
    reference_knowledge: { source_works: [t('西游记', 'Journey to the West')] },
    world_setting: t(
      '按《西游记》的路线走，只是天庭的行政效率更低。每一难都要三份文书、两位证人和一个签字的妖怪。少一难，取经不算数。',
      'The road is that of Journey to the West, only with more paperwork. Each ordeal needs three forms, two witnesses and a demon’s signature. One missing, and the pilgrimage does not count.',
    ),
    opening_scene: {
      location: t('流沙河边', 'By the River of Flowing Sand'),
      scene_description: t(
        '金箍棒插在岸上当鱼竿架。大圣头也不回：「今天俺不打妖怪。」',
        'The golden staff stands in the bank as a rod rest. The Great Sage does not look round. “No demons today.”',
      ),
      immediate_trigger: t(
        '山那头，今天的妖怪已经等得不耐烦了。',
        'Behind the hill, today’s demon is losing patience.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'celestial-clerk',
        type: 'character',
        name: t('录事星君', 'The Recording Clerk'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('天庭随队文书', 'Heaven’s clerk on the road'),
        personality: t('信奉流程，害怕猴子。', 'Believes in procedure. Fears monkeys.'),
        goal: t('按时交齐八十一份报告。', 'Hand in eighty-one reports on time.'),
      },
      {
        entity_id: 'wukong',
        type: 'character',
        tier: 'core',
        name: t('孙悟空', 'Sun Wukong'),
        role: t('齐天大圣', 'Great Sage'),
        appearance: t(
          '虎皮裙晾在树上，头上还戴着金箍。',
          'His tiger skirt hangs in a tree to dry; the circlet is still on.',
        ),
        personality: t(
          '累了九年，第一次说累。',
          'Nine years tired, and saying so for the first time.',
        ),
        goal: t('钓上一条普通的鱼。', 'Catch one ordinary fish.'),
      },
      {
        entity_id: 'demon',
        type: 'character',
        tier: 'core',
        name: t('寒石大王', 'King Coldstone'),
        role: t('今日妖怪', 'Today’s demon'),
        appearance: t(
          '盔甲新擦过，台词写在手心。',
          'Freshly polished armour, with his lines written on his palm.',
        ),
        personality: t('第一次上场，非常紧张。', 'First engagement. Very nervous.'),
        goal: t('被体面地打败。', 'Be defeated with dignity.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          schedule: bar(t, '进度', 'Schedule', 88),
          patience: bar(t, '天庭的耐心', 'Heaven’s patience', 35),
        },
      },
    },
  },
});
