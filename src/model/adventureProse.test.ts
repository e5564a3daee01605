/*
 * Checks how model prose becomes readable text. The first table feeds single strings to the
 * normalizer, one rule a row. The second goes through the resolver, which chooses between content
 * blocks, a JSON answer and plain prose before it normalizes, so a broken normalizer rule can fail
 * rows in both.
 */
import {
  normalizeMobileAdventureNarrativeText,
  resolveVisibleAdventureProse,
} from './adventureProse';

// Entities are decoded in a single pass: "&amp;lt;" gives "&lt;" and stops there, where a second
// pass would make it a bracket.
test.each([
  ['entities are decoded once', 'a&amp;lt;b &QUOT;c&quot;&#39;&nbsp;d', `a&lt;b "c"' d`],
  ['a tag may come as entities', 'one&lt;BR /&gt;two', 'one\ntwo'],
  ['paragraphs become lines', '<p class="x">One</p><p>Two</p>', 'One\nTwo'],
  ['other tags stay', '<h1>Title</h1> <em>so</em>', '<h1>Title</h1> so'],
  [
    'an escaped line break becomes a real one',
    'first\\nsecond\\\\r\\nthird',
    'first\nsecond\nthird',
  ],
  ['also behind a bracket', '(\\nsecond', '(\nsecond'],
  ['a drive path keeps its backslashes', 'see C:\\new\\notes', 'see C:\\new\\notes'],
  ['also on a later line', 'one\\nC:\\new', 'one\nC:\\new'],
  ['a network path too', 'at \\\\server\\notes', 'at \\\\server\\notes'],
  ['blank lines lose their blanks', ' a\n \t\nb ', 'a\n\nb'],
  ['nothing is the empty text', null, ''],
])('%s', (_rule, text, expected) => {
  expect(normalizeMobileAdventureNarrativeText(text)).toBe(expected);
});

/**
 * The third block opens with a quote mark of its own, so it gets no second pair; the blank one
 * drops out before the join.
 */
const blocks = [
  { type: 'narration', text: 'Rain.' },
  { type: 'dialogue', text: 'Who is it?', speaker: 'Lin' },
  { type: 'dialogue', text: '「谁？」' },
  { type: 'dialogue', text: ' ' },
];

// Inside JSON "Hm." stays bare because it names no speaker; passed as a content block, the same
// dialogue would be quoted.
test.each([
  ['blocks go before the prose', 'old', blocks, 'Rain.\n\n“Who is it?”\n\n「谁？」'],
  ['empty blocks leave the prose', 'Rain.', [{ text: '' }], 'Rain.'],
  ['the state of the game is cut off', 'Rain. <state_delta>{"a":1}', [], 'Rain.'],
  ['only in this spelling', 'Rain. <STATE_DELTA>', [], 'Rain. <STATE_DELTA>'],
  [
    'JSON shows its blocks, quoted only with a speaker',
    JSON.stringify({ content_blocks: [...blocks.slice(0, 2), { type: 'dialogue', text: 'Hm.' }] }),
    [],
    'Rain.\n\n“Who is it?”\n\nHm.',
  ],
  ['JSON without blocks shows its text', '{"knowledge_check":1,"content":"Rain."}', [], 'Rain.'],
  ['broken JSON shows nothing', '{"content_blocks":[', [], ''],
])('%s', (_rule, prose, contentBlocks, expected) => {
  expect(resolveVisibleAdventureProse(prose, contentBlocks)).toBe(expected);
});
