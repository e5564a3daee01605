/*
 * Describes a wasteland world in which the player keeps a radio station on air for a single
 * listener. The function takes the language function and returns listing figures, story texts, a
 * cast of two and three variables. The first cast member is the player's own character, marked by
 * both role and is_protagonist; the other is a core character whose role is ordinary translated
 * text.
 */
import { bar, currency } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * Some numbers in the prose depend on each other. The listener wants to bring ten people through
 * the storm, and with him that makes the eleven who stand on the monitor in the opening scene, so
 * change both or neither. Diesel is built as a currency, in keeping with a setting where it costs
 * more than gold: it starts at 40 and may pass 100. Signal, at 70, and honesty, at 50, are bars
 * and stop there.
 */
export const dustRadio = (t: Say): WorldSeed => ({
  slug: 'dust-radio',
  author: 'orbit',
  publishedDaysAgo: 47,
  plays: { day: 164, week: 1220, all: 12_310 },
  rating: { average: 4.5, count: 488 },
  favorites: 1660,
  turns: 263_800,
  record: {
    title: t('尘暴电台', 'Dust Radio'),
    blurb: t(
      '世界结束后第十一年，你还在播报天气。只有一个听众，他每天都打电话来纠正你。',
      'Eleven years after the end of the world you still read the weather. You have one listener, and he calls every day to correct you.',
    ),
    description: t(
      '一座信号塔、一台柴油发电机、一千二百张唱片。你的声音能传三百公里，能把人引来，也能把人引开。今晚的天气预报，你打算说实话吗？',
      'One mast, one diesel generator, twelve hundred records. Your voice carries three hundred kilometres. It can bring people here, or send them elsewhere. Will tonight’s forecast be the truth?',
    ),
    genres: [t('末世', 'Apocalypse'), t('废土', 'Wasteland')],
    category_ids: ['apocalypse', 'original', 'management', 'no_cp'],
    writing_preferences: { preset_id: 'realist_restrained', style_origin_id: 'realist_restrained' },
    pov: '第一人称',
    world_setting: t(
      '尘暴季长达八个月。人们住在地下车库、水塔和公交车里，靠电台知道哪天能出门。柴油比黄金贵，谎言比柴油便宜。',
      'The dust season lasts eight months. People live in car parks, water towers and buses, and learn from the radio when it is safe to go out. Diesel costs more than gold. Lies cost less than diesel.',
    ),
    opening_scene: {
      location: t('七号信号塔', 'Mast Seven'),
      scene_description: t(
        '凌晨四点，热线亮了。你唯一的听众说：「我在你塔下。」',
        'Four in the morning; the phone lights up. Your only listener says: “I am at the foot of your mast.”',
      ),
      immediate_trigger: t(
        '监控里，塔下站着十一个人。',
        'On the monitor, eleven people are standing there.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'host',
        type: 'character',
        name: t('阿沙', 'Sandy Okafor'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('电台主持人', 'Radio host'),
        personality: t(
          '对着麦克风勇敢，对着人不行。',
          'Brave at a microphone, hopeless with people.',
        ),
        goal: t('让电台再响一个尘季。', 'Keep the station on air for one more season.'),
      },
      {
        entity_id: 'listener',
        type: 'character',
        tier: 'core',
        name: t('老魏', 'Walt'),
        role: t('唯一的听众', 'The only listener'),
        appearance: t(
          '背着自制气象仪，比你的准。',
          'Carries a home-made weather station. It beats yours.',
        ),
        personality: t('爱挑错，从不迟到。', 'Loves a correction and is never late.'),
        goal: t('带十个人穿过尘暴。', 'Bring ten people through the storm.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          signal: bar(t, '信号', 'Signal', 70),
          diesel: currency(t, '柴油', 'Diesel', 40),
          honesty: bar(t, '信誉', 'Honesty', 50),
        },
      },
    },
  },
});
