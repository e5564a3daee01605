/*
 * Turns a short nested list of sample comments into the flat rows that the server stores. The
 * texts are written once for both languages; `t` picks one, `personOf` turns an author's key into
 * an account id, and the locale goes into the ids of worlds and comments. Replies are nested only
 * here: in the stored rows they point to their comment by id.
 */
import type { AppLocale } from '../../src/locale/text';
import { daysAgo } from '../clock';
import type { StoredComment } from '../state';
import type { Say } from './worldSeed';

interface CommentSeed {
  /**
   * The world's name without its language: `night-ferry` becomes the world id `night-ferry-en`.
   */
  slug: string;
  /** An author of `authors.ts`, or "me". */
  author: string;
  body: string;
  likes: number;
  /**
   * Age counted back from the moment the state is made, so the talk looks equally fresh at any
   * first start.
   */
  hoursAgo: number;
  pinned?: boolean;
  /**
   * Replies go one level deep. They take the world from their comment and cannot be pinned.
   */
  replies?: Omit<CommentSeed, 'slug' | 'replies' | 'pinned'>[];
}

const comments = (t: Say): CommentSeed[] => [
  {
    slug: 'night-ferry',
    author: 'tide',
    pinned: true,
    likes: 486,
    hoursAgo: 900,
    body: t(
      '第二张地图已经上线。提醒一句：白先生不是反派，也不是好人，请对他客气一点。',
      'The second map is live. A reminder: Mr. Pale is neither a villain nor a friend. Be polite to him.',
    ),
    replies: [
      {
        author: 'orbit',
        likes: 57,
        hoursAgo: 880,
        body: t('我对他很客气，他拿走了我的影子。', 'I was polite. He took my shadow.'),
      },
      {
        author: 'tide',
        likes: 102,
        hoursAgo: 879,
        body: t('那是小费。', 'That was the tip.'),
      },
    ],
  },
  {
    slug: 'night-ferry',
    author: 'inkstone',
    likes: 73,
    hoursAgo: 54,
    body: t(
      '第一次灭灯时我真的停下来想了五分钟，要不要回答。好久没有文字能做到这一点。',
      'When the lantern first went out I stopped for five minutes and wondered whether to answer. It has been a while since words did that.',
    ),
  },
  {
    slug: 'night-ferry',
    author: 'lamp',
    likes: 31,
    hoursAgo: 20,
    body: t(
      '求一个贝十七的单独结局，袜子我都织好了。',
      'Please give Seventeen an ending of her own. I have already knitted the socks.',
    ),
  },
  {
    slug: 'outer-gate-ledger',
    author: 'teahouse',
    likes: 64,
    hoursAgo: 77,
    body: t(
      '玩到第三天，我开始给自己家记账了。',
      'By day three I had started a ledger for my own kitchen.',
    ),
  },
  {
    slug: 'snow-line-post',
    author: 'tide',
    likes: 18,
    hoursAgo: 30,
    body: t(
      '「挂号」这个名字让我笑了一整天。后年的信能不能多来几封？',
      'A pony called Registered kept me smiling all day. Could there be more letters from the year after next?',
    ),
  },
  {
    slug: 'snow-line-post',
    author: 'lamp',
    likes: 6,
    hoursAgo: 9,
    body: t('炉火太容易灭了，是故意的吗？', 'The stove goes out rather fast. Is that on purpose?'),
  },
];

/** Each comment is followed by its replies. */
export const commentsOf = (
  locale: AppLocale,
  t: Say,
  personOf: (author: string) => string,
): StoredComment[] =>
  comments(t).flatMap(({ slug, pinned = false, replies = [], ...top }, index) => {
    // The number runs through the whole list, not per world. The first comment is `c_en_1` and its
    // replies are `c_en_1_1` and `c_en_1_2`; moving a seed changes the ids after it.
    const top_id = `c_${locale}_${index + 1}`;
    // The fields that comments and replies share; the id, the pin and the links are added below.
    // An age of 54 hours becomes 2.25 days for `daysAgo`.
    const stored = ({ author, body, likes, hoursAgo }: typeof top) => ({
      world_id: `${slug}-${locale}`,
      account_id: personOf(author),
      status: 'visible' as const,
      body,
      created_at: daysAgo(hoursAgo / 24),
      pinned: false,
      liked_by: [],
      other_likes: likes,
      reports: [],
    });
    return [
      { ...stored(top), id: top_id, pinned },
      ...replies.map((reply, place) => ({
        ...stored(reply),
        id: `${top_id}_${place + 1}`,
        top_id,
        reply_to: top_id,
      })),
    ];
  });
