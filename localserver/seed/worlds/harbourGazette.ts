/*
 * Supplies the seed data for a 1934 newspaper mystery in which the player is the only reporter and
 * a man complains about his own obituary. One call with t assembles everything in a single
 * expression: listing figures first, then the record with its setting, opening scene, three
 * characters and player configuration. Control leaves the object only for the t calls and the two
 * bar calls, which run while it is being built, so t has to be usable at that moment.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

export const harbourGazette = (t: Say): WorldSeed => ({
  slug: 'harbour-gazette',
  author: 'lamp',
  publishedDaysAgo: 65,
  plays: { day: 122, week: 980, all: 11_020 },
  rating: { average: 4.5, count: 377 },
  favorites: 1420,
  turns: 231_600,
  record: {
    title: t('水街晚报', 'The Water Street Gazette'),
    blurb: t(
      '一九三四年，港口小报登出一则讣告。死者当晚来报馆投诉。',
      'In 1934 a small harbour paper prints an obituary. That evening the deceased walks in to complain.',
    ),
    description: t(
      '你是《水街晚报》唯一的跑街记者。头版空着，截稿在凌晨两点，码头上的人各有各的说法。登什么，城里明天就信什么。',
      'You are the only reporter of the Water Street Gazette. The front page is empty, the deadline is two in the morning, and everyone on the docks has a version. Whatever you print, the city will believe tomorrow.',
    ),
    genres: [t('近代', 'Modern history'), t('推理', 'Mystery'), t('谍战', 'Espionage')],
    category_ids: ['mystery', 'republican', 'espionage', 'original'],
    writing_preferences: { preset_id: 'suspense_reserved', style_origin_id: 'suspense_reserved' },
    pov: '第一人称',
    world_setting: t(
      '水街一头是洋行，一头是鱼市。三家帮会、两国领事和一位不收礼的探长共用一个电话接线员。她知道的最多，也说得最少。',
      'Water Street runs from the trading houses to the fish market. Three gangs, two consuls and one inspector who takes no gifts share a single telephone operator. She knows the most and says the least.',
    ),
    opening_scene: {
      location: t('晚报编辑部', 'The newsroom'),
      scene_description: t(
        '印刷机刚停，墨还没干。一位穿雨衣的先生把今天的讣告拍在你桌上：「我没死，而且我的名字你们写错了。」',
        'The press has just stopped and the ink is wet. A gentleman in a raincoat slaps today’s obituary on your desk. “I am not dead. And you have misspelled my name.”',
      ),
      immediate_trigger: t(
        '窗外，有人正盯着他的背影。',
        'Across the street, someone is watching his back.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'reporter',
        type: 'character',
        name: t('金三页', 'Frankie Page'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('跑街记者', 'Street reporter'),
        personality: t('好奇心重，鞋底薄。', 'Thick curiosity, thin soles.'),
        goal: t('抢在天亮前写出真相。', 'Print the truth before dawn.'),
      },
      {
        entity_id: 'dead-man',
        type: 'character',
        tier: 'core',
        name: t('冯先生', 'Mr. Fenwick'),
        role: t('「死者」', 'The deceased'),
        appearance: t('雨衣底下是一身晚礼服。', 'Evening dress under the raincoat.'),
        personality: t(
          '彬彬有礼，句句留后手。',
          'Perfect manners, and always one sentence in reserve.',
        ),
        goal: t('继续当死人。', 'Stay dead a little longer.'),
      },
      {
        entity_id: 'operator',
        type: 'character',
        tier: 'core',
        name: t('阿线', 'Lena Exchange'),
        role: t('电话接线员', 'Telephone operator'),
        appearance: t('你只认得她的声音。', 'You know only her voice.'),
        personality: t('沉着，爱猜谜。', 'Composed, and fond of riddles.'),
        goal: t('接通一通三年前断掉的电话。', 'Reconnect a call that was cut three years ago.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          proof: bar(t, '证据', 'Proof', 10),
          heat: bar(t, '风声', 'Heat', 20),
        },
      },
    },
  },
});
