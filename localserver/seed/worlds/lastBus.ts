/*
 * Produces the seed data for a short horror world set on a night bus with a list of rules on its
 * wall. The function takes t, runs each Chinese and English pair through it, and returns listing
 * data wrapped around a record. The plot rests on texts that depend on one another: the blurb
 * announces the torn-off rule, world_setting lists the ones that are left, and a passenger offers
 * the lost one in trade.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The gap in the numbering of world_setting is intended: the rules run 1, 2, 4, 5, 6, 7 because
 * the blurb says the third was torn off, and the girl's personality says she knows it. Renumbering
 * them or filling in a third would break both texts, and the change would have to be made in each
 * language. The single variable has the key sanity but the label Clarity, so a lookup must use the
 * key, not the label.
 */
export const lastBus = (t: Say): WorldSeed => ({
  slug: 'last-bus',
  author: 'lamp',
  publishedDaysAgo: 6,
  plays: { day: 715, week: 4020, all: 7_480 },
  rating: { average: 4.4, count: 356 },
  favorites: 1240,
  turns: 158_900,
  record: {
    title: t('末班车守则', 'Rules of the Last Bus'),
    blurb: t(
      '末班车上贴着七条守则。第三条被人撕掉了。',
      'There are seven rules on the wall of the last bus. Someone has torn off the third.',
    ),
    description: t(
      '你在终点站前睡着了，醒来时车还在开。司机不说话，乘客比上车时多了两个。按守则做，你大概能回家。问题是，守则是谁写的？',
      'You fell asleep before the terminus. When you wake, the bus is still moving, the driver does not speak, and there are two more passengers than before. Keep to the rules and you may well get home. But who wrote them?',
    ),
    genres: [t('灵异', 'Horror'), t('怪谈', 'Weird fiction')],
    category_ids: ['horror', 'weird', 'modern', 'original'],
    writing_preferences: { preset_id: 'suspense_reserved', style_origin_id: 'suspense_reserved' },
    narrative_pacing: 'fast',
    pov: '第二人称',
    world_setting: t(
      '404 路末班车，每晚 23:52 发车。守则：一、坐下后不要换座位。二、不要替别人按铃。四、窗外有人招手，不要招回去。五、司机问站名时，报你小学的名字。六、零钱只投单数。七、下车前，看看自己的影子。',
      'Line 404, last departure 23:52. The rules: 1. Once seated, keep your seat. 2. Never ring the bell for someone else. 4. If somebody outside waves, do not wave back. 5. When the driver asks for your stop, name your primary school. 6. Pay in odd coins only. 7. Before you get off, look at your shadow.',
    ),
    opening_scene: {
      location: t('404 路末班车', 'Line 404'),
      scene_description: t(
        '车厢灯闪了一下。你旁边的座位上放着你自己的书包，可书包明明背在你身上。',
        'The lights flicker. Your own bag lies on the seat beside you. You are wearing your bag.',
      ),
      immediate_trigger: t(
        '广播报站：「下一站，上一站。」',
        'The speaker announces: “Next stop: the previous stop.”',
      ),
    },
    initial_entities: [
      {
        entity_id: 'rider',
        type: 'character',
        name: t('你', 'You'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('加班到太晚的人', 'Someone who worked too late'),
        goal: t('在自己的站下车。', 'Get off at the right stop.'),
      },
      {
        entity_id: 'girl',
        type: 'character',
        tier: 'core',
        name: t('耳机女孩', 'Headphones'),
        role: t('乘客', 'Passenger'),
        appearance: t('耳机线没有插在任何东西上。', 'Her headphones are plugged into nothing.'),
        personality: t(
          '知道第三条是什么，但要交换。',
          'Knows the third rule and wants something for it.',
        ),
        goal: t('让人替她坐完这一程。', 'Find someone to sit out the ride for her.'),
      },
      {
        entity_id: 'driver',
        type: 'character',
        tier: 'core',
        name: t('司机', 'The Driver'),
        role: t('司机', 'Driver'),
        appearance: t('后视镜里只看得见帽子。', 'The mirror shows only a cap.'),
        personality: t('守时。', 'Punctual.'),
        goal: t('凑齐人数。', 'Fill the seats.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      shell: { preset: 'immersive-bottom' },
      variable_schema: { vars: { sanity: bar(t, '清醒', 'Clarity', 80) } },
    },
  },
});
