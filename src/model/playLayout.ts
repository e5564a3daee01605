import type { LayoutNode, PlayerConfig } from './playerConfig';
import { firstText, listOf, numberFrom, recordOf, recordsOf, textOf } from './unknown';

export const visibleLayoutNodes = (layout: unknown): LayoutNode[] =>
  recordsOf(layout).filter((node) => node.visible !== false);

/** The nodes that a play page shows, in the creator's order. */
export const visibleLayoutNodesForScreen = (
  config: PlayerConfig | null | undefined,
  screen: string,
): LayoutNode[] =>
  visibleLayoutNodes(config?.layout)
    .filter((node) => isOnScreen(node, screen))
    .sort((a, b) => orderOf(a) - orderOf(b));

/** A world without a layout shows every widget. */
export function isLayoutWidgetVisible(
  config: PlayerConfig | null | undefined,
  type: string,
  screen = 'story',
): boolean {
  if (listOf(config?.layout).length === 0) return true;
  return visibleLayoutNodesForScreen(config, screen).some((node) => node.type === type);
}

export const shouldUseCardFlowShell = (
  config: PlayerConfig | null | undefined,
  appearancePreset?: string,
): boolean => firstText(config?.shell?.preset, appearancePreset) === 'mobile-card-flow';

/** One screen outranks the list of screens; a node that names neither stands on every page. */
function isOnScreen(node: LayoutNode, screen: string): boolean {
  const props = recordOf(node.props);
  if (typeof props.screen === 'string' && props.screen !== '') return props.screen === screen;
  const screens = listOf(props.screens);
  return screens.length === 0 || screens.some((entry) => textOf(entry) === screen);
}

const orderOf = (node: LayoutNode) => numberFrom(node.order) ?? 0;
