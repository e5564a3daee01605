/*
 * Describes a palace world in which messages are hidden in embroidery and the player is a
 * seamstress who can read them. As with the other worlds, one call yields the seed in one
 * language, with both versions of a text side by side in each t call. The setting, the opening
 * scene and the characters' goals all lean on the spring rite and on the fate of the heroine's
 * sister, so a change to one text can contradict another. Three bars track how the court sees the
 * player and how well she sews.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The sister links two characters: the heroine wants to know which stitch was fatal to her, while
 * the steward wears a patch that she sewed and wants to repay a life. Keep these lines consistent
 * in both languages. Entity pictures go to portraits/embroidered-court, the folder that also holds
 * the system avatars scribe and judge, so a new character with one of those ids would be given the
 * avatar's picture. Favour starts at 20, suspicion at 15 and craft at 65, each out of 100. Gender
 * is shown text and goes through t, unlike narrative_pacing, which is a fixed value.
 */
export const embroideredCourt = (t: Say): WorldSeed => ({
  slug: 'embroidered-court',
  author: 'inkstone',
  publishedDaysAgo: 58,
  plays: { day: 231, week: 1890, all: 18_640 },
  rating: { average: 4.6, count: 702 },
  favorites: 2960,
  turns: 402_300,
  record: {
    title: t('锦书难藏', 'The Embroidered Court'),
    blurb: t(
      '宫里的密信不写在纸上，绣在衣角。你是新来的绣娘，第一天就看懂了一句不该懂的话。',
      'Secrets at court are not written. They are stitched into hems. You are the new seamstress, and on your first day you read a line you should not have understood.',
    ),
    description: t(
      '一针是数，一线是字。皇后、贵妃和内侍监都需要你的手，也都担心你的眼睛。绣下去，改一针，就能改一道旨意。',
      'A stitch is a number, a thread is a word. The empress, the consort and the chief steward all need your hands and fear your eyes. Change one stitch and you change a decree.',
    ),
    genres: [t('古代', 'Ancient'), t('宫廷', 'Palace'), t('女强', 'Strong heroine')],
    category_ids: ['palace', 'ancient', 'strong_heroine', 'original', 'romance'],
    writing_preferences: { preset_id: 'classical_elegant', style_origin_id: 'classical_elegant' },
    narrative_pacing: 'detailed',
    pov: '第三人称',
    world_setting: t(
      '景和七年，尚衣局三百绣娘，只有五人识得「针语」。针语传自前朝，一旦外泄，便是死罪。今年春祭的礼服要在二十日内绣成，而图样里藏着一份名单。',
      'Seventh year of Jinghe. Of three hundred seamstresses in the Wardrobe, five can read needle-script. It is older than the dynasty, and to reveal it is death. The robe for the spring rite must be done in twenty days, and its pattern hides a list of names.',
    ),
    opening_scene: {
      location: t('尚衣局', 'The Imperial Wardrobe'),
      scene_description: t(
        '烛下，礼服的凤尾缺了一针。缺的那一针，是一个人的姓。',
        'By candlelight the phoenix on the robe lacks a single stitch. The missing stitch is somebody’s name.',
      ),
      immediate_trigger: t(
        '贵妃派人来催，问那一针绣好了没有。',
        'The consort has sent to ask whether that stitch is done.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'seamstress',
        type: 'character',
        name: t('苏针', 'Su Zhen'),
        role: 'protagonist',
        is_protagonist: true,
        gender: t('女', 'Female'),
        identity: t('尚衣局新晋绣娘', 'New seamstress of the Wardrobe'),
        personality: t(
          '手稳，心热，不肯绣谎话。',
          'Steady hands, a warm heart, and no stitch for a lie.',
        ),
        goal: t('查清姐姐当年绣错的那一针。', 'Learn which stitch cost her sister her life.'),
      },
      {
        entity_id: 'consort',
        type: 'character',
        tier: 'core',
        name: t('容贵妃', 'Consort Rong'),
        role: t('贵妃', 'Consort'),
        gender: t('女', 'Female'),
        appearance: t(
          '从不穿重样的衣裳，每件都有用处。',
          'Never wears the same robe twice, and never one without a purpose.',
        ),
        personality: t(
          '赏罚分明，记性极好。',
          'Rewards and punishes exactly, and forgets nothing.',
        ),
        goal: t('在春祭上让一个名字消失。', 'Make one name vanish at the spring rite.'),
      },
      {
        entity_id: 'steward',
        type: 'character',
        tier: 'core',
        name: t('裴砚', 'Pei Yan'),
        role: t('内侍监副使', 'Deputy steward'),
        gender: t('男', 'Male'),
        appearance: t(
          '袖口一道旧补丁，针脚是你姐姐的。',
          'An old patch on his cuff, sewn by your sister.',
        ),
        personality: t(
          '冷淡，守信，从不多看人一眼。',
          'Cold, true to his word, and never looks at anyone twice.',
        ),
        goal: t('还一条命。', 'Repay a life.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          favour: bar(t, '恩宠', 'Favour', 20),
          suspicion: bar(t, '猜忌', 'Suspicion', 15),
          craft: bar(t, '绣艺', 'Craft', 65),
        },
      },
    },
  },
});
