/*
 * Supplies the invented authors of one language community, with nickname and bio picked by `t`
 * from a Chinese and an English text.
 */
import type { Say } from './worldSeed';

interface Author {
  /**
   * Goes into the account id (`tide` becomes `u_tide_en`) and the avatar's file name; worlds and
   * comments refer to the author by it.
   */
  key: string;
  nickname: string;
  bio: string;
  followers: number;
}

/** The people behind the listed worlds; nobody signs in as them. */
export const authors = (t: Say): Author[] => [
  {
    key: 'tide',
    nickname: t('潮汐信号', 'Tidewriter'),
    bio: t(
      '写海、写雾，写不肯上岸的人。',
      'Writes about sea, fog, and people who will not come ashore.',
    ),
    followers: 12_840,
  },
  {
    key: 'inkstone',
    nickname: t('半砚', 'Half an Inkstone'),
    bio: t('古风，慢写。', 'Old dynasties, written slowly.'),
    followers: 9_310,
  },
  {
    key: 'lamp',
    nickname: t('路灯下的猫', 'Streetlamp Cat'),
    bio: t('只在晚上更新。', 'Updates after dark only.'),
    followers: 7_025,
  },
  {
    key: 'orbit',
    nickname: t('近地轨道', 'Low Orbit'),
    bio: t('前工程师，现役幻想家。', 'Retired engineer, active dreamer.'),
    followers: 3_480,
  },
  {
    key: 'teahouse',
    nickname: t('茶馆先生', 'The Teahouse Storyteller'),
    bio: t('且听下回分解。', 'To be continued, as always.'),
    followers: 6_190,
  },
];
