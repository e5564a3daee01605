import type { Say, WorldSeed } from '../worldSeed';

/** A draft that nobody else can see, as creators have them: begun, and far from finished. */
export const glassOrchard = (t: Say): WorldSeed => ({
  slug: 'glass-orchard',
  author: 'me',
  publishedDaysAgo: 2,
  plays: { day: 0, week: 0, all: 0 },
  rating: { average: 0, count: 0 },
  favorites: 0,
  turns: 0,
  record: {
    title: t('玻璃果园', 'The Glass Orchard'),
    blurb: t(
      '每棵树结一种声音，熟透时会碎。',
      'Every tree bears one kind of sound. When it is ripe, it breaks.',
    ),
    genres: [t('奇幻', 'Fantasy')],
    category_ids: ['original', 'fantasy'],
    pov: '第二人称',
    is_public: false,
    visibility: 'private',
    review_status: 'draft',
    world_setting: t(
      '果园主人去世后，没有人知道哪棵树结的是她的声音。',
      'Since the owner died, nobody knows which tree bears her voice.',
    ),
    initial_entities: [
      {
        entity_id: 'gardener',
        type: 'character',
        name: t('园丁', 'The Gardener'),
        role: 'protagonist',
        is_protagonist: true,
      },
    ],
    player_config: { version: 1, css: '' },
  },
});
