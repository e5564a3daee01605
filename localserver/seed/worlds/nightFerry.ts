import { SEED_REVISION } from '../openingPages';
import type { Say, WorldSeed } from '../worldSeed';
import { nightFerryPlay } from './nightFerryPlay';

/** The world that uses everything a world can hold. */
export const nightFerry = (t: Say): WorldSeed => ({
  slug: 'night-ferry',
  author: 'tide',
  publishedDaysAgo: 74,
  plays: { day: 412, week: 2860, all: 38_420 },
  rating: { average: 4.8, count: 1264 },
  favorites: 5210,
  turns: 914_300,
  record: {
    title: t('夜渡', 'The Night Ferry'),
    blurb: t(
      '城市沉没的第四十年，你接过一盏渡灯。灯亮着，活人过河；灯灭了，水里的人就会开口。',
      'Forty years after the city drowned, you are handed a ferry lantern. While it burns, the living may cross. When it goes out, the water starts to talk.',
    ),
    description: t(
      '沉钟城只剩屋顶和塔尖还露在水面上。每天入夜，渡灯人划着船，把活人从一座屋顶送到另一座屋顶。你是「苍鹭号」的新渡灯人：要管好灯油，记清乘客欠下的人情，并且弄明白，为什么有一位客人每晚都上船，却从不下船。',
      'Only roofs and towers of Sunken Bell still stand above the water. After dark, lantern keepers row the living from one roof to the next. You are the new keeper of the Heron: mind the oil, remember who owes you a favour, and find out why one passenger boards every night and never gets off.',
    ),
    genres: [t('奇幻', 'Fantasy'), t('悬疑', 'Mystery'), t('群像', 'Ensemble')],
    category_ids: ['original', 'fantasy', 'mystery', 'ensemble', 'high_freedom'],
    writing_style: t('克制、潮湿、带一点冷幽默', 'Restrained, damp, with a dry sense of humour'),
    writing_preferences: { preset_id: 'suspense_reserved', style_origin_id: 'suspense_reserved' },
    narrative_pacing: 'balanced',
    output_length: 'balanced',
    pov: '第二人称',
    preferred_image_model_id: 'sana',
    welcome_page: { enabled: true, revision_id: SEED_REVISION },
    allow_copy: true,
    cover_animated: true,
    world_setting: t(
      '四十年前的一夜，大钟自己响了十三下，海水随后漫过了城墙。活下来的人在屋顶上重建了集市、学堂和法庭，用绳桥和渡船相连。\n\n水下的城没有死透。点着的渡灯能让淹死的人安静；灯一灭，他们就会叫出船上每个人的名字。应了声的人，第二天会少一样东西：一段记忆、一种味道，或者影子。\n\n渡灯人不受任何一座屋顶管辖，只听港务长调度。他们收船钱，也收故事：付不起铜币的客人，可以讲一件真事抵账。',
      'One night forty years ago the great bell rang thirteen times by itself, and the sea came over the wall. The survivors rebuilt their markets, schools and courts on the rooftops and tied them together with rope bridges and ferries.\n\nThe city below is not quite dead. A burning ferry lantern keeps the drowned quiet. When it goes out, they call everyone on board by name. Whoever answers wakes up the next day with something missing: a memory, a taste, a shadow.\n\nLantern keepers belong to no roof and answer only to the harbour mistress. They take coins, and they take stories: a passenger who cannot pay may tell something true instead.',
    ),
    constraints: [
      t(
        '灯灭时，水中的声音只会说真话。',
        'When the lantern is out, the voices in the water speak only the truth.',
      ),
      t('任何人都不能在白天看见敲钟人。', 'Nobody can see the Bellringer by daylight.'),
      t(
        '不要替玩家决定是否应答水中的呼唤。',
        'Never decide for the player whether to answer the water.',
      ),
    ],
    power_system_tiers: [
      {
        name: t('划桨人', 'Rower'),
        description: t(
          '认得水路，灯由别人掌。',
          'Knows the channels; someone else holds the lantern.',
        ),
      },
      {
        name: t('渡灯人', 'Lantern keeper'),
        description: t('能让一盏灯在风里不灭。', 'Can keep a flame alive in the wind.'),
      },
      {
        name: t('听钟者', 'Bell-sworn'),
        description: t('听得懂水下的钟在报什么。', 'Understands what the bell below is counting.'),
      },
    ],
    opening_scene: {
      location: t('旧海关屋顶', 'Old Customs roof'),
      scene_description: t(
        '黄昏的旧海关屋顶，雨刚停。港务长把一盏擦得发亮的铜灯放进你手里，灯还温着，上一任渡灯人却不见了。',
        'Dusk on the Old Customs roof; the rain has just stopped. The harbour mistress puts a polished brass lantern into your hands. It is still warm. The keeper before you is gone.',
      ),
      immediate_trigger: t(
        '第一位客人已经坐在船上。没有人看见他是怎么上去的。',
        'The first passenger is already sitting in the boat. Nobody saw him board.',
      ),
    },
    reference_knowledge: {
      planned_events: [
        {
          id: 'planned_first_storm',
          event: t(
            '一场风暴逼所有渡船提前熄灯。',
            'A storm forces every ferry to put out its light early.',
          ),
          requirement: 'required_entry',
          timing: { kind: 'story_day', target_day: 5 },
        },
        {
          id: 'planned_ledger',
          event: t(
            '前任渡灯人的账本出现在黑市。',
            'The last keeper’s ledger turns up on the black market.',
          ),
          timing: { kind: 'after_event', after_event_id: 'planned_first_storm', offset_days: 2 },
        },
      ],
      plot_arcs: [
        {
          arc_name: t('借来的灯', 'A Borrowed Light'),
          arc_order: 1,
          arc_consequence: t(
            '渡灯人知道前任没有淹死。',
            'The keeper learns that the last one did not drown.',
          ),
          events: [
            {
              id: 'arc_first_night',
              order: 1,
              event: t('接过渡灯的第一夜。', 'The first night with the lantern.'),
            },
            {
              id: 'arc_pale_pays',
              order: 2,
              event: t('白先生第一次付了船钱。', 'Mr. Pale pays his fare for the first time.'),
            },
          ],
        },
        {
          arc_name: t('第十三下', 'The Thirteenth Stroke'),
          arc_order: 2,
          arc_consequence: t(
            '大钟再次响起，由渡灯人决定敲几下。',
            'The bell rings again, and the keeper decides how often.',
          ),
          events: [
            {
              id: 'arc_low_tide',
              order: 1,
              event: t(
                '百年一次的大退潮露出钟楼的门。',
                'A once-in-a-century ebb bares the door of the bell tower.',
              ),
            },
          ],
        },
      ],
    },
    initial_entities: [
      {
        entity_id: 'keeper',
        type: 'character',
        name: t('沈渡', 'Wren Ashdown'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('苍鹭号的新渡灯人', 'New keeper of the Heron'),
        appearance: t(
          '袖口总是湿的，随身带着一把短柄油勺。',
          'Cuffs that never dry, and a short-handled oil ladle on the belt.',
        ),
        personality: t('话不多，记性很好。', 'Says little and forgets nothing.'),
        goal: t(
          '撑过第一个月，并查清前任的下落。',
          'Last the first month, and learn what became of the keeper before.',
        ),
        special_ability: t('能在风里护住一点火', 'Can shelter a flame in any wind'),
        starting_items: [{ name: t('铜渡灯', 'Brass lantern'), quantity: 1 }],
        relations: [
          {
            target: t('顾晚潮', 'Ottilie Marsh'),
            target_entity_id: 'harbour-mistress',
            label: t('上司', 'Employer'),
            type: 'neutral',
          },
          {
            target: t('贝十七', 'Seventeen'),
            target_entity_id: 'diver',
            label: t('搭档', 'Partner'),
            type: 'ally',
          },
        ],
      },
      {
        entity_id: 'harbour-mistress',
        type: 'character',
        tier: 'core',
        name: t('顾晚潮', 'Ottilie Marsh'),
        role: t('港务长', 'Harbour mistress'),
        identity: t('沉钟城港务长', 'Harbour mistress of Sunken Bell'),
        age: '52',
        gender: t('女', 'Female'),
        appearance: t(
          '灰发盘得一丝不乱，两只手套从来不是一对。',
          'Grey hair pinned without a strand astray; her gloves never match.',
        ),
        personality: t(
          '公道、刻薄，欠她的人情她都记在账上。',
          'Fair and cutting. Every favour owed to her is in the book.',
        ),
        goal: t(
          '让屋顶之间的航线再维持一个冬天。',
          'Keep the routes between the roofs open for one more winter.',
        ),
        background_history: t(
          '大水那夜，她是唯一一个把船划回城里的人。',
          'On the night of the flood she was the only one who rowed back into the city.',
        ),
        initial_bond_level: 10,
        initial_metrics: { bond_level: 10, debt: 20 },
        presence_mode: 'anchored',
        anchor_location: t('旧海关屋顶', 'Old Customs roof'),
      },
      {
        entity_id: 'diver',
        type: 'character',
        tier: 'core',
        name: t('贝十七', 'Seventeen'),
        role: t('捞钟人', 'Bell diver'),
        identity: t('在水下屋子里找东西的人', 'Finds things in drowned houses'),
        age: '23',
        gender: t('女', 'Female'),
        appearance: t(
          '短发结着盐，眉骨有一道潜水镜压出的旧痕。',
          'Short hair stiff with salt; an old mark across the brow where the mask sits.',
        ),
        personality: t(
          '嘴快，怕安静，撒谎时会先笑。',
          'Quick to speak, afraid of silence, and smiles just before she lies.',
        ),
        goal: t(
          '找到自己淹没的家，拿回门上的号码牌。',
          'Find the house she was born in and bring back the number from its door.',
        ),
        special_ability: t('一口气能憋过一整首歌', 'Can hold her breath for a whole song'),
        initial_bond_level: 25,
        initial_metrics: { bond_level: 25, debt: 0 },
        presence_mode: 'free',
      },
      {
        entity_id: 'mr-pale',
        type: 'character',
        tier: 'core',
        name: t('白先生', 'Mr. Pale'),
        role: t('乘客', 'Passenger'),
        identity: t('每晚上船、从不下船的客人', 'Boards every night and never gets off'),
        gender: t('男', 'Male'),
        appearance: t(
          '浅色大衣永远是干的，帽檐下看不清年纪。',
          'A light coat that is always dry; no telling his age under the hat.',
        ),
        personality: t(
          '彬彬有礼，从不直接回答问题。',
          'Courteous, and never answers a question straight.',
        ),
        goal: t('等一个人叫出他的真名。', 'Waits for someone to say his real name.'),
        romance_enabled: false,
        initial_metrics: { bond_level: 0, debt: 0 },
        relations: [
          {
            target: t('顾晚潮', 'Ottilie Marsh'),
            target_entity_id: 'harbour-mistress',
            label: t('旧识', 'Old acquaintance'),
            type: 'neutral',
          },
        ],
      },
      {
        entity_id: 'bellringer',
        type: 'character',
        tier: 'secondary',
        name: t('敲钟人', 'The Bellringer'),
        role: t('未知', 'Unknown'),
        personality: t('只用钟声说话。', 'Speaks only in strokes of the bell.'),
        is_unlocked: false,
        locked_label: t('塔里的人', 'Someone in the tower'),
        unlock_hint: t('先学会听懂水下的钟。', 'Learn to understand the bell below first.'),
        unlock_conditions: [t('胆气达到 60', 'Nerve of 60 or more')],
        unlock_config: {
          enabled: true,
          logic: 'all',
          public_hint: t('先学会听懂水下的钟。', 'Learn to understand the bell below first.'),
          locked_label: t('塔里的人', 'Someone in the tower'),
          rules: [{ type: 'player_var', key: 'nerve', operator: '>=', value: 60 }],
        },
        appearance_policy: { mode: 'unlock_only' },
      },
    ],
    images: [
      {
        asset_id: 'heron-at-dusk',
        url: 'scenes/night-ferry/1.webp',
        storage_key: 'scenes/night-ferry/1.webp',
        label: t('黄昏的苍鹭号', 'The Heron at dusk'),
        type: 'custom',
        is_unlocked: true,
      },
      {
        asset_id: 'tower-door',
        url: 'scenes/night-ferry/2.webp',
        storage_key: 'scenes/night-ferry/2.webp',
        label: t('钟楼的门', 'The tower door'),
        type: 'custom',
        is_unlocked: false,
        locked_label: t('退潮之后', 'After the ebb'),
        unlock_hint: t('等到大退潮。', 'Wait for the great ebb.'),
        unlock_conditions: [t('抵达钟楼', 'Reach the bell tower')],
      },
      {
        asset_id: 'diver-ashore',
        url: 'portraits/night-ferry/diver-ashore.webp',
        storage_key: 'portraits/night-ferry/diver-ashore.webp',
        label: t('上岸的贝十七', 'Seventeen ashore'),
        media_kind: 'portrait',
        owner_entity_id: 'diver',
        is_unlocked: true,
      },
      {
        asset_id: 'diver-in-winter',
        url: 'portraits/night-ferry/diver-in-winter.webp',
        storage_key: 'portraits/night-ferry/diver-in-winter.webp',
        label: t('冬衣', 'In her winter coat'),
        media_kind: 'portrait',
        owner_entity_id: 'diver',
        is_unlocked: false,
        unlock_hint: t('她还没带你去过她的家。', 'She has not shown you her home yet.'),
        unlock_conditions: [t('陪她潜一次水', 'Dive with her once')],
      },
    ],
    player_config: nightFerryPlay(t),
  },
});
