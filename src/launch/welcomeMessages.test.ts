/*
 * Checks both directions of the bridge to an opening page: which incoming texts count as events,
 * and what the answer to a greeting holds. Incoming texts are built from one valid base, so each
 * case differs only in the field it names.
 */
import { readWelcomeMessage, welcomeInitMessage } from './welcomeMessages';

/**
 * `JSON.stringify` leaves out undefined fields, so `nonce: undefined` gives a message without a
 * nonce. The revision is a number here and is still expected to match the text '7', while the
 * protocol version must be the number 1.
 */
const said = (message: object) =>
  JSON.stringify({ protocolVersion: 1, revisionId: 7, nonce: 'n', ...message });

test.each([
  ['WELCOME_READY needs no nonce', said({ type: 'WELCOME_READY', nonce: undefined }), 'ready'],
  ['an entry with the nonce', said({ type: 'WELCOME_ENTER' }), 'enter'],
  ['an entry without it', said({ type: 'WELCOME_ENTER', nonce: undefined }), undefined],
  ['another revision', said({ type: 'WELCOME_READY', revisionId: '8' }), undefined],
  ['a version that is a text', said({ type: 'WELCOME_READY', protocolVersion: '1' }), undefined],
  ['a foreign type', said({ type: 'WELCOME_PAY' }), undefined],
  ['no JSON', 'hello', undefined],
  ['no record', '[1]', undefined],
])('%s', (_case, text, type) => {
  expect(readWelcomeMessage(text, { revisionId: '7', nonce: 'n' })?.type).toBe(type);
});

// Here the message's nonce and the expected one are both undefined and would compare as equal; the
// reader therefore has to refuse a missing nonce by itself.
test('nothing but the greeting counts before a nonce exists', () => {
  const early = said({ type: 'WELCOME_CLOSE', nonce: undefined });
  expect(readWelcomeMessage(early, { revisionId: '7', nonce: undefined })).toBeUndefined();
});

test('the page learns of its world what is public, with nulls where nothing is written', () => {
  // Thirty characters go in and 24 are expected out, which pins the upper limit. The variable
  // `omen` has no label, so its key has to stand in for one.
  const message = welcomeInitMessage(
    {
      world_id: 'w1',
      title: 'Fog',
      description: 'A harbour',
      initial_entities: Array.from({ length: 30 }, (_, index) => ({
        entity_id: `e${index}`,
        name: 'Ann',
        personality: 'Quiet',
      })),
      player_config: {
        ability_catalog: {
          enabled: true,
          max_abilities: 1,
          categories: [{ id: 'c', label: 'Origin', options: [{ id: 'o', name: 'Roof' }] }] as never,
        },
      },
      initial_player_variables: {
        vars: { gold: { type: 'number', label: 'Gold' }, omen: { enum: ['fog', 'tide'] } },
      },
    },
    { revisionId: '7', nonce: 'n', reducedMotion: true },
  );
  // The payload is split off so that the head can be compared exactly: one more field beside the
  // four would fail the test.
  const { payload, ...head } = JSON.parse(message);
  expect(head).toEqual({ type: 'WELCOME_INIT', protocolVersion: 1, revisionId: '7', nonce: 'n' });
  expect(payload.publicWorld.characters).toHaveLength(24);
  // Extra payload fields such as the locale are tolerated here, but the character inside
  // `arrayContaining` must match in full, so no further field of the entity may slip through.
  expect(payload).toMatchObject({
    reducedMotion: true,
    publicWorld: {
      worldId: 'w1',
      blurb: 'A harbour',
      coverUrl: null,
      characters: expect.arrayContaining([
        { id: 'e0', name: 'Ann', summary: 'Quiet', imageUrl: null },
      ]),
      abilities: [
        {
          categoryId: 'c',
          categoryName: 'Origin',
          options: [{ optionId: 'o', label: 'Roof', description: null }],
        },
      ],
      initialVariableDefs: [
        { key: 'gold', label: 'Gold', type: 'number' },
        { key: 'omen', label: 'omen', enumValues: ['fog', 'tide'] },
      ],
    },
  });
});
