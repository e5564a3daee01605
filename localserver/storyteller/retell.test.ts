/*
 * Checks the sentence that retell makes of an input and the deed it finds there, for English and
 * Chinese. Each row holds the input, the expected text and the expected deed.
 */
import { retell } from './retell';

test.each([
  ['I look under my bunk', 'You look under your bunk.', 'look'],
  ['open the door!', 'You open the door!', 'take'],
  ['I’m tired, so I sit down', 'You’re tired, so you sit down.', 'wait'],
  ['She gives me the lamp.', 'She gives you the lamp.', 'care'],
  ['I tell him: “I am not your keeper”', 'You tell him: “I am not your keeper”', 'say'],
  ['who are you?', '“Who are you?” you ask.', 'say'],
  ['Tell me the truth.', '“Tell me the truth,” you say.', 'say'],
  ['Hello', '“Hello,” you say.', 'say'],
])('%s', (input, text, deed) => {
  expect(retell(input, 'en')).toEqual({ text, deed });
});

// The doubled verb in 我看看 stays, because the sentence has its own subject; only an order such as
// 数一数 is turned into 数了数.
test.each([
  ['我看看桌子底下', '你看看桌子底下。', 'look'],
  ['数一数楼层', '你数了数楼层。', 'look'],
  ['把灯打开', '你把灯打开。', 'take'],
  ['她把灯给我', '她把灯给你。', 'care'],
  ['我说：「我不去。」', '你说：「我不去。」', 'say'],
  ['你到底是谁', '「你到底是谁？」你问。', 'say'],
  ['告诉我真相', '「告诉我真相。」你说。', 'say'],
])('%s', (input, text, deed) => {
  expect(retell(input, 'zh')).toEqual({ text, deed });
});

// Three sentences end at character 203 and a fourth would end at 271, beyond the limit of 220.
test('a long input is taken up by its first whole sentences', () => {
  const sentence = 'I walk along the wall and count the stones in it one after another. ';
  expect(retell(sentence.repeat(20), 'en').text).toBe(
    'You walk along the wall and count the stones in it one after another. '.repeat(3).trim(),
  );
});
