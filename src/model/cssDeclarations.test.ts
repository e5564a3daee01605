/*
 * Checks which native style fields a block of CSS declarations sets, and that a refused value
 * leaves no field behind. The first table covers the accepted and refused forms of each kind of
 * value, the second sizes that cannot be drawn, and the last test the properties that may be
 * negative.
 */
import { declarationsToStyle } from './cssDeclarations';

/**
 * The one known variable; "--qx-none" in the rows below stands for a reference that leads nowhere.
 */
const variables = new Map([['--qx-accent', '#d4af37']]);

// A border whose colour is unknown shrinks to "1px solid", which is neither the full form nor a
// lone size or colour, so it sets nothing.
test.each([
  ['color: Red', { color: 'Red' }],
  ['color: rgba(0, 0, 0, 0.5)', { color: 'rgba(0, 0, 0, 0.5)' }],
  ['color: var(--qx-none, #fff)', { color: '#fff' }],
  ['color: var(--qx-none)', {}],
  ['COLOR: red; color: blue', { color: 'blue' }],
  ['color: red; color: 12px', { color: 'red' }],
  ['background: #fff', { backgroundColor: '#fff' }],
  ['background: none', {}],
  ['background: linear-gradient(#fff, #000)', {}],
  ['background: url(a.png)', {}],
  ['background-color: color-mix(in srgb, red, blue)', {}],
  ['border: 2px dashed var(--qx-accent)', { borderWidth: 2, borderColor: '#d4af37' }],
  ['border: 1px solid rgba(0, 0, 0, 0.1)', { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.1)' }],
  ['border: 1px solid var(--qx-none)', {}],
  ['border: 1px dotted red', {}],
  ['border: 1.5px', { borderWidth: 1.5 }],
  ['border: red', { borderColor: 'red' }],
  ['border: none', {}],
  ['padding: 12px', { padding: 12 }],
  ['padding: 1rem 12px', { paddingVertical: 16, paddingHorizontal: 12 }],
  [
    'padding: 1px 2px 3px 4px',
    { paddingTop: 1, paddingRight: 2, paddingBottom: 3, paddingLeft: 4 },
  ],
  ['padding: 1px 2px 3px', {}],
  ['padding: 1px 2px 3px 4px 5px', {}],
  ['padding: 0', {}],
  ['padding: auto 4px', { paddingHorizontal: 4 }],
  ['line-height: 1.6', { lineHeight: 1.6 }],
  ['line-height: 24px', { lineHeight: 24 }],
  ['line-height: 24', {}],
  ['font-size: 1.25rem', { fontSize: 20 }],
  ['font-size: 12 px', {}],
  ['font-family: "Noto Serif", serif', { fontFamily: 'Noto Serif' }],
  ['font-family: system-ui, Georgia', {}],
  ['font-family: var(--qx-none)', {}],
  ['font-weight: bold', { fontWeight: '700' }],
  ['font-weight: 600', { fontWeight: '600' }],
  ['font-weight: bolder', {}],
  ['opacity: 50%', { opacity: 50 }],
  ['justify-content: center', { justifyContent: 'center' }],
  ['justify-content: left', {}],
  ['constructor: red; transform: none; color', {}],
])('"%s" gives %j', (block, style) => {
  // The strict comparison also fails on a key that holds undefined, so it proves that refused
  // fields are absent.
  expect(declarationsToStyle(block, variables)).toStrictEqual(style);
});

// Four hundred nines exceed the largest JavaScript number, about 1.8e308, so the last row covers a
// width that is not finite.
test.each([
  ['font-size: 0px'],
  ['font-size: -1rem'],
  ['line-height: 0'],
  ['line-height: -24px'],
  ['width: -1px; height: -1px; min-width: -1px; min-height: -1px'],
  ['padding: -4px -1rem'],
  ['gap: -8px'],
  ['border: -1px solid red; border-width: -1px; border-radius: -4px'],
  [`width: ${'9'.repeat(400)}px`],
])('a size that cannot be drawn sets nothing: %s', (block) => {
  expect(declarationsToStyle(block, variables)).toStrictEqual({});
});

// These properties skip the check for negative lengths that widths, gaps and paddings go through.
test('margins and letter spacing may be negative', () => {
  const block = 'margin-top: -8px; margin-bottom: -2.5px; letter-spacing: -1px';
  expect(declarationsToStyle(block, variables)).toStrictEqual({
    marginTop: -8,
    marginBottom: -2.5,
    letterSpacing: -1,
  });
});
