/*
 * Builds the seeded world of a baker about to be patched out of an online game, in the language
 * chosen by t. The listing figures frame a record that goes from premise and setting to an opening
 * scene, then to the cast and the player's variables. It has a smaller cast than a full ensemble,
 * the baker and one veteran player, whose wish to buy the last loaf ties him to the bread
 * variable.
 */
import { bar, currency } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The protagonist is marked twice, by role 'protagonist' and by is_protagonist, and has an
 * identity; the other character has a tier, an appearance and a role that is translated text. Keep
 * that split when adding someone, because role is a fixed word in one case and prose in the other.
 * Bread is made by currency with 24, as it is counted out, and memory by bar with 50.
 */
export const patchDay = (t: Say): WorldSeed => ({
  slug: 'patch-day',
  author: 'orbit',
  publishedDaysAgo: 3,
  plays: { day: 456, week: 1320, all: 1_640 },
  rating: { average: 4.3, count: 121 },
  favorites: 430,
  turns: 39_700,
  record: {
    title: t('版本更新日', 'Patch Day'),
    blurb: t(
      '你是新手村卖面包的。今天的更新公告里写着：「移除了面包师。」',
      'You sell bread in the starter village. Today’s patch notes read: “Removed the baker.”',
    ),
    description: t(
      '离服务器重启还有六小时。你没有职业、没有等级，只有一筐面包和一百二十七位玩家的常点单。说服一个玩家、一个程序员，或者一头龙。',
      'Six hours until the server restarts. You have no class and no level, only a basket of bread and the usual orders of a hundred and twenty-seven players. Convince a player, a programmer, or a dragon.',
    ),
    genres: [t('游戏', 'LitRPG'), t('全息', 'Full-dive'), t('搞笑', 'Comedy')],
    category_ids: ['game', 'full_dive', 'comedy', 'original'],
    writing_preferences: { preset_id: 'fast_payoff', style_origin_id: 'fast_payoff' },
    narrative_pacing: 'fast',
    pov: '第二人称',
    world_setting: t(
      '《余烬纪元》运营十二年，还剩三千名玩家。角色们知道自己是角色，只是不谈。更新日是他们的天气：有时下雨，有时少一个邻居。',
      'Age of Embers has run for twelve years and has three thousand players left. Its characters know what they are and do not discuss it. Patch day is their weather: sometimes it rains, sometimes a neighbour is gone.',
    ),
    opening_scene: {
      location: t('新手村广场', 'The starter village'),
      scene_description: t(
        '公告板前挤满了人，看见你来，大家忽然都去看云。',
        'A crowd stands at the notice board. When you arrive, everybody takes an interest in the clouds.',
      ),
      immediate_trigger: t(
        '一位满级玩家排队到你面前：「老样子。」',
        'A player of the highest level reaches the front of your queue. “The usual.”',
      ),
    },
    initial_entities: [
      {
        entity_id: 'baker',
        type: 'character',
        name: t('面包师', 'The Baker'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('即将被移除的角色', 'A character about to be removed'),
        personality: t('热情，只有六句台词。', 'Warm-hearted, with six lines of dialogue.'),
        goal: t('活过下一个版本。', 'Survive the next version.'),
      },
      {
        entity_id: 'veteran',
        type: 'character',
        tier: 'core',
        name: t('雨夜带伞', 'BringsAnUmbrella'),
        role: t('满级玩家', 'Veteran player'),
        appearance: t(
          '全身神器，唯独披着一条新手围巾。',
          'Clad in legendary gear, plus one beginner’s scarf.',
        ),
        personality: t('十二年没说过再见。', 'Twelve years without a goodbye.'),
        goal: t('在关服前买完最后一个面包。', 'Buy the last loaf before it all shuts down.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          memory: bar(t, '内存', 'Memory', 50),
          bread: currency(t, '面包', 'Bread', 24),
        },
      },
    },
  },
});
