/*
 * Checks how a layout decides what a page shows: which nodes stand on it, in what order, and
 * whether a widget type is visible. The last table checks which of two presets picks the card-flow
 * shell.
 */
import type { LayoutNode } from './playerConfig';
import {
  isLayoutWidgetVisible,
  shouldUseCardFlowShell,
  visibleLayoutNodesForScreen,
} from './playLayout';

describe('a layout node', () => {
  // Each row gives a node and those of the pages story and world that should show it. An empty
  // screen counts as none named, so the list beside it is read.
  const cases: [string, LayoutNode, string[]][] = [
    ['that names no page stands on every page', {}, ['story', 'world']],
    ['that is hidden stands nowhere', { visible: false }, []],
    [
      'stands on the one page it names',
      { props: { screen: 'world', screens: ['story'] } },
      ['world'],
    ],
    ['stands on the pages it lists', { props: { screen: '', screens: ['world'] } }, ['world']],
    ['with an empty list stands on every page', { props: { screens: [] } }, ['story', 'world']],
  ];

  test.each(cases)('%s', (_, node, screens) => {
    // The node is alone in the layout, so a result that is not empty can only mean this node.
    const config = { layout: [node] };
    const shownOn = ['story', 'world'].filter(
      (screen) => visibleLayoutNodesForScreen(config, screen).length > 0,
    );
    expect(shownOn).toEqual(screens);
  });
});

test('nodes stand in the order of their numbers, a missing one as 0, equal ones as listed', () => {
  // Here b counts as 0 and ties with c. The sort is stable, so b stays ahead because it is listed
  // first.
  const layout = [
    { id: 'd', order: 2 },
    { id: 'b' },
    { id: 'c', order: 0 },
    { id: 'a', order: -1 },
  ];
  const shown = visibleLayoutNodesForScreen({ layout }, 'story');
  expect(shown.map((node) => node.id)).toEqual(['a', 'b', 'c', 'd']);
});

test.each([
  ['every widget shows without a layout', undefined, true],
  ['every widget shows with an empty layout', [], true],
  ['a widget that the layout lacks is hidden', [{ type: 'narrative' }], false],
  ['a widget of another page is hidden', [{ type: 'choices', props: { screen: 'world' } }], false],
  ['a widget of the page shows', [{ type: 'choices', props: { screen: 'story' } }], true],
])('%s', (_, layout, shows) => {
  // No page is passed, so the default 'story' applies; that is why a node on 'world' leaves the
  // widget hidden.
  expect(isLayoutWidgetVisible({ layout }, 'choices')).toBe(shows);
});

// Blanks around a preset do not stop it from matching, and a preset of blanks alone counts as
// missing.
test.each([
  ['the world decides on the card-flow shell', ' mobile-card-flow ', 'three-column', true],
  ['the world can decide against it', 'three-column', 'mobile-card-flow', false],
  ['else the appearance decides', ' ', 'mobile-card-flow', true],
  ['neither asks for it', undefined, undefined, false],
])('%s', (_, preset, appearancePreset, cardFlow) => {
  expect(shouldUseCardFlowShell({ shell: { preset } }, appearancePreset)).toBe(cardFlow);
});
