import type { NovelSession } from '../../src/model/novelSession';
import type { Say } from './worldSeed';

/** The settings of the novel that every account begins with. */
export const beeNovel = (t: Say): NovelSession => ({
  title: t('养蜂人的第二本账', 'The Beekeeper’s Second Ledger'),
  blurb: t(
    '她给每只蜂箱都起了名字，除了第十三只。',
    'She has named every hive except the thirteenth.',
  ),
  opening: t('那年春天，蜂箱比人先醒。', 'That spring the hives woke before the people did.'),
  genres: [t('悬疑', 'Mystery')],
  cover_image_url: 'covers/bee-ledger.webp',
  cover_thumbnail_url: 'thumbs/covers/bee-ledger.webp',
  outline: t(
    '十章：蜂蜜里的名字、消失的邮差、第二本账、山那边的火……',
    'Ten chapters: the names in the honey, the missing postman, the second ledger, fire beyond the hill …',
  ),
  novel_bible: t(
    '山村养蜂人阿槿记两本账：一本记蜂蜜，一本记谁在夜里来过。',
    'Hazel keeps bees in a mountain village, and two ledgers: one for honey, one for those who came by night.',
  ),
  world_setting: t(
    '现代山村，信号只有山顶有。',
    'A village in the hills today; there is signal only at the summit.',
  ),
  constraints: [t('不写超自然解释。', 'No supernatural explanation.')],
  power_system_tiers: [],
  reference_knowledge: {
    planned_events: [
      {
        id: 'planned_fire',
        event: t('第五章，山那边起火。', 'Chapter five: fire beyond the hill.'),
      },
    ],
  },
  ip_research_meta: {},
  entities: [
    {
      entity_id: 'hazel',
      type: 'character',
      name: t('阿槿', 'Hazel'),
      role: 'protagonist',
      is_protagonist: true,
      personality: t('手慢，心细，不爱解释。', 'Slow hands, sharp eyes, few explanations.'),
    },
  ],
  images: [],
  chapters: [],
});
