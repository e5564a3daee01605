/*
 * Serves public profiles with their listed works, lets a signed-in player follow or unfollow
 * someone, and stores feedback. Profiles and works can be read without signing in; following and
 * feedback need an account. People are addressed by their public number, while follows, ownership
 * and feedback are stored under the internal account id, so personIn translates first. Counts are
 * worked out from the shared state on every request and are not stored on the account.
 */
import type { PublicUserProfile } from '../src/model/publicUser';
import { textOf, trimmedText } from '../src/model/unknown';
import { now } from './clock';
import { notFound, Refusal } from './refusal';
import { bodyOf, countIn, signedIn, type LocalApp, type LocalContext } from './request';
import type { Account, ServerState, StoredWorld } from './state';
import type { Store } from './store';
import { listForm } from './worldRecord';
import { followerCount, isListed } from './worlds';

/** Public profiles, following, and what players write to the makers of the app. */
export function addPeople(app: LocalApp, store: Store): void {
  const { state } = store;

  const personIn = (c: LocalContext): Account => {
    // A path that is not a number becomes NaN, which matches nobody and so ends in the 404.
    const publicId = Number(c.req.param('person'));
    const person = state.accounts.find(({ public_id }) => public_id === publicId);
    if (!person) throw notFound();
    return person;
  };

  app.get('/v2/users/:person', (c) => {
    const person = personIn(c);
    // The viewer may be undefined. Then is_self is false and no follow matches, so a visitor gets
    // a plain profile.
    const viewer = c.get('account')?.id;
    const profile: PublicUserProfile = {
      public_id: person.public_id,
      nickname: person.nickname,
      avatar_url: person.avatar_url,
      bio: person.bio,
      is_self: person.id === viewer,
      viewer_following: state.follows.some(
        ({ follower, followed }) => follower === viewer && followed === person.id,
      ),
      follower_count: followerCount(state, person),
      following_count: state.follows.filter(({ follower }) => follower === person.id).length,
      work_count: worksOf(state, person).length,
    };
    return c.json(profile);
  });

  app.get('/v2/users/:person/works', (c) => {
    const offset = countIn(c, 'offset', 0);
    // The second bound is the offset plus the limit: offset 24 with the default limit gives
    // entries 24 to 47. An offset past the end gives an empty list.
    const works = worksOf(state, personIn(c)).slice(offset, offset + countIn(c, 'limit', 24));
    return c.json({ works: works.map((world) => listForm(state, world)) });
  });

  // One handler serves both methods, and the method alone says which state is wanted.
  app.on(['PUT', 'DELETE'], '/v2/users/:person/follow', (c) => {
    const { id } = signedIn(c);
    const person = personIn(c);
    const following = c.req.method === 'PUT';
    // Only following oneself is refused; a DELETE on oneself goes through and finds nothing to
    // remove.
    if (following && person.id === id) {
      throw new Refusal(400, '不能关注自己。', 'You cannot follow yourself.');
    }
    // The old entry is removed in either case and added again for a PUT. Repeating a PUT therefore
    // leaves one entry, and the follower count does not grow.
    state.follows = state.follows.filter(
      ({ follower, followed }) => follower !== id || followed !== person.id,
    );
    if (following) state.follows.push({ follower: id, followed: person.id });
    return c.json({ following, follower_count: followerCount(state, person) });
  });

  // There is no group to join; the app then leaves its card out.
  app.get('/v2/community/wechat-qr', (c) => c.json({ url: '' }));

  app.post('/v2/feedback', async (c) => {
    const { id } = signedIn(c);
    const { category, body } = await bodyOf(c);
    // The check for emptiness runs on the trimmed text, and that text is also what gets stored.
    const text = trimmedText(body);
    if (text === '') throw new Refusal(400, '请先写下内容。', 'Please write something first.');
    state.feedback.push({
      account_id: id,
      category: textOf(category),
      body: text,
      created_at: now(state).toISOString(),
    });
    return c.body(null, 204);
  });
}

/**
 * Used for both the work count and the works page, so the number on a profile agrees with the list
 * behind it.
 */
const worksOf = (state: ServerState, person: Account): StoredWorld[] =>
  state.worlds.filter((world) => world.owner === person.id && isListed(world));
