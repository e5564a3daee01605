/*
 * Builds the seed data for one story world, a night school in a ruined temple where the player
 * teaches foxes and ghosts. The caller passes in t and gets back a single object: author, play
 * counts and rating sit on the outside, the world itself under record. Prose for readers goes
 * through t as a Chinese and English pair, while ids and setting values stay plain strings. The
 * two player variables are made by bar, which receives t along with both labels and a number.
 * Nothing is kept between calls, so each call returns a new object.
 */
import { bar } from '../variables';
import type { Say, WorldSeed } from '../worldSeed';

/**
 * The order inside a t call matters: Chinese first, English second, and since both are strings a
 * swapped pair is easy to overlook. The pov value is written directly in Chinese, so it stays the
 * same whatever t does. The teacher's role is the bare word 'protagonist' next to is_protagonist:
 * true, whereas the fox and the umbrella have a role passed through t and a tier as well.
 * preset_id and style_origin_id hold the same id, so a change of style touches both. The
 * underscore in 8_210 only groups digits; the value is 8210.
 */
export const foxNightSchool = (t: Say): WorldSeed => ({
  slug: 'fox-night-school',
  author: 'inkstone',
  publishedDaysAgo: 15,
  plays: { day: 301, week: 1980, all: 8_210 },
  rating: { average: 4.7, count: 322 },
  favorites: 1590,
  turns: 176_300,
  record: {
    title: t('聊斋夜校', 'Night School for Foxes'),
    blurb: t(
      '落第书生教不了人，只好教狐狸。她们想学的第一课是：怎样被人喜欢而不害死他。',
      'The scholar failed his examination and cannot teach people, so he teaches foxes. Their first question: how to be loved by a man without killing him.',
    ),
    description: t(
      '荒寺里开了一所夜校，学生有狐、有鬼、有一把记仇的伞。你每晚讲一课，鸡鸣前散学。学费是一个故事，故事常常是真的。',
      'A night school has opened in a ruined temple. Its pupils are foxes, ghosts and one umbrella with a grudge. You teach one lesson a night and finish before cockcrow. The fee is a story, and the stories are often true.',
    ),
    genres: [t('同人', 'Fan works'), t('奇幻', 'Fantasy'), t('恋爱', 'Romance')],
    category_ids: ['fanfic', 'fantasy', 'romance', 'nonhuman', 'ancient'],
    writing_preferences: { preset_id: 'classical_elegant', style_origin_id: 'classical_elegant' },
    narrative_pacing: 'detailed',
    pov: '第一人称',
    reference_knowledge: { source_works: [t('聊斋志异', 'Strange Tales from a Chinese Studio')] },
    world_setting: t(
      '人间与异类之间有一张旧契约：不伤人，不说破，不过天明。破约的，名字会从所有人的记忆里淡去。夜校是唯一可以谈论契约的地方。',
      'An old contract binds humans and the others: no harm, no unmasking, and home by dawn. Those who break it fade from every memory. The night school is the one place where the contract may be discussed.',
    ),
    opening_scene: {
      location: t('兰若寺', 'The temple of Lanruo'),
      scene_description: t(
        '第一堂课，七个座位坐了八个影子。',
        'First lesson. There are seven seats and eight shadows.',
      ),
      immediate_trigger: t(
        '最后一排举起一只毛茸茸的手。',
        'In the last row, a furry hand goes up.',
      ),
    },
    initial_entities: [
      {
        entity_id: 'teacher',
        type: 'character',
        name: t('宁迟', 'Ning Chi'),
        role: 'protagonist',
        is_protagonist: true,
        identity: t('三次落第的书生', 'Scholar, thrice failed'),
        personality: t(
          '胆小心软，讲课时忘了害怕。',
          'Timid and kind, and fearless while teaching.',
        ),
        goal: t('教出一届平安毕业的学生。', 'See one class graduate alive.'),
      },
      {
        entity_id: 'fox',
        type: 'character',
        tier: 'core',
        name: t('胡九', 'Hu Jiu'),
        role: t('班长', 'Head of class'),
        species: t('狐', 'Fox'),
        appearance: t(
          '红衣，尾巴总是忘了收。',
          'Dressed in red; keeps forgetting to hide the tail.',
        ),
        personality: t(
          '聪明，爱抄作业，从不抄错。',
          'Clever. Copies her homework, and never copies a mistake.',
        ),
        goal: t('学会写一封不施法的情书。', 'Write one love letter without a spell in it.'),
      },
      {
        entity_id: 'umbrella',
        type: 'character',
        tier: 'secondary',
        name: t('伞先生', 'Mr. Umbrella'),
        role: t('旁听生', 'Guest student'),
        species: t('器物之灵', 'Spirit of a thing'),
        appearance: t(
          '油纸已旧，破洞处透着星光。',
          'Old oiled paper; starlight shows through the holes.',
        ),
        personality: t(
          '记仇，尤其记得谁把它忘在雨里。',
          'Holds grudges, above all against whoever left it in the rain.',
        ),
        goal: t('等主人回来道歉。', 'Await an apology from its owner.'),
      },
    ],
    player_config: {
      version: 1,
      css: '',
      variable_schema: {
        vars: {
          yang: bar(t, '阳气', 'Vital spirit', 75),
          respect: bar(t, '师道尊严', 'Respect', 20),
        },
      },
    },
  },
});
