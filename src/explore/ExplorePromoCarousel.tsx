/*
 * Turns worlds into slides and shows one at a time, moved on by a timer, a swipe or a dot. All
 * three set the same index, which wraps at both ends and starts again when the list shrinks below
 * it. Touches are watched in the capture phase: the start is only noted, so that taps still reach
 * the card, and a move is claimed once it is long enough.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { styles } from '../ui/styles';
import { PromoSlideCard } from './PromoSlideCard';
import { buildForYouExplorePromoSlides } from './promoSlides';

const SLIDE_MS = 6000;
/**
 * In the units of pageX, to either side: 35 is still a tap, 36 is a swipe.
 */
const SWIPE_DISTANCE = 36;

interface ExplorePromoCarouselProps {
  forYouWorlds: AdventureWorld[];
  onOpenWorld: (world: AdventureWorld) => void;
}

/** The first recommendations, one after the other. Without any it takes no room. */
export function ExplorePromoCarousel({ forYouWorlds, onOpenWorld }: ExplorePromoCarouselProps) {
  const slides = buildForYouExplorePromoSlides(forYouWorlds);
  const count = slides.length;
  const [index, setIndex] = useState(0);
  const touchStart = useRef(0);

  useEffect(() => {
    // One slide has nowhere to go, and with none the modulo by 0 would make the index NaN.
    if (count < 2) return;
    const timer = setInterval(() => setIndex((now) => (now + 1) % count), SLIDE_MS);
    return () => clearInterval(timer);
  }, [count]);

  // The list has shrunk: begin again.
  if (index > 0 && index >= count) setIndex(0);
  // On the pass that resets the index this finds nothing, but React discards that pass and renders
  // again with 0.
  const slide = slides[index];
  if (!slide) return null;

  /** Which way a finger that is now here has swiped: 0 for a tap. */
  const swipeTo = (pageX: number) => {
    const distance = pageX - touchStart.current;
    // Leftwards is forwards: from 200 to 150 the distance is -50 and the step 1.
    return Math.abs(distance) < SWIPE_DISTANCE ? 0 : -Math.sign(distance);
  };

  return (
    <View
      style={styles.promoCarousel}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        touchStart.current = nativeEvent.pageX;
        return false;
      }}
      // A swipe across the button does not press it.
      onMoveShouldSetResponderCapture={({ nativeEvent }) => swipeTo(nativeEvent.pageX) !== 0}
      onResponderRelease={({ nativeEvent }) => {
        // A finger that came back before letting go gives 0, and the slide stays.
        const step = swipeTo(nativeEvent.pageX);
        // Adding count keeps the remainder from being negative: from slide 0 of 3 a step of -1
        // gives (0 - 1 + 3) % 3 = 2.
        setIndex((now) => (now + step + count) % count);
      }}
    >
      <PromoSlideCard slide={slide} onOpenWorld={onOpenWorld} />
      {count > 1 && (
        <View style={styles.promoDots}>
          {slides.map(({ world }, at) => (
            <Pressable
              key={worldId(world)}
              role="radio"
              aria-label={t(`第 ${at + 1} 张`, `Slide ${at + 1}`)}
              aria-checked={at === index}
              hitSlop={{ top: 16, bottom: 12, left: 3, right: 3 }}
              onPress={() => setIndex(at)}
              style={[styles.promoDot, at === index && styles.promoDotActive]}
            />
          ))}
        </View>
      )}
    </View>
  );
}
