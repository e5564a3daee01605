/*
 * Draws a fixed, purely decorative picture in a box of 116 by 124 units, hidden from screen
 * readers. Shapes paint in the order they are written, so the two book halves at the end lie over
 * the foot of the trunk.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../theme/tokens';

/**
 * Centred on the origin with its tips 9 units out, so a translate sets its middle: at (80, 18) the
 * lowest tip reaches y = 27, just over the branch that ends at y = 26. A scale written after the
 * translate shrinks the star in place.
 */
const STAR = 'M0 -9 L2.4 -2.4 L9 0 L2.4 2.4 L0 9 L-2.4 2.4 L-9 0 L-2.4 -2.4 Z';

/** The app's mark, grown: out of an open book comes a path that parts again and again. */
export function StoryTree() {
  const branch = {
    stroke: colors.primary,
    strokeWidth: 2.5,
    fill: 'none',
    strokeLinecap: 'round',
  } as const;
  // Only width and opacity differ from a branch. A stroke written after the spread replaces the
  // primary colour with gold.
  const twig = { ...branch, strokeWidth: 1.8, opacity: 0.55 };
  return (
    <Svg aria-hidden width={116} height={124} viewBox="0 0 116 124">
      <Path {...branch} d="M58 89 C58 74 58 72 58 62 C58 50 40 46 34 32" />
      <Path {...branch} stroke={colors.gold} d="M58 62 C58 48 74 44 80 26" />
      <Path {...twig} d="M44 47 C34 46 24 50 16 48" />
      <Path {...twig} d="M36 36 C32 28 36 20 34 12" />
      <Path {...twig} stroke={colors.gold} d="M71 45 C82 44 92 50 102 44" />
      <Path {...twig} stroke={colors.gold} d="M78 31 C84 24 92 24 98 16" />
      <Circle cx={16} cy={48} r={4} fill={colors.primary} opacity={0.55} />
      <Circle cx={34} cy={10} r={5} fill={colors.primary} />
      <Circle cx={102} cy={44} r={3.5} fill={colors.gold} opacity={0.6} />
      <Path d={STAR} transform="translate(80 18)" fill={colors.gold} />
      <Path d={STAR} transform="translate(101 13) scale(0.55)" fill={colors.gold} opacity={0.7} />
      <Path d="M58 118 C46 108 30 106 14 109 L14 80 C30 77 46 80 58 90 Z" fill={colors.primary} />
      <Path
        d="M58 118 C70 108 86 106 102 109 L102 80 C86 77 70 80 58 90 Z"
        fill={colors.primary}
        opacity={0.75}
      />
    </Svg>
  );
}
