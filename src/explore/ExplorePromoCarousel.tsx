import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { styles } from '../ui/styles';
import { PromoSlideCard } from './PromoSlideCard';
import { buildForYouExplorePromoSlides } from './promoSlides';

const SLIDE_MS = 6000;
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
  const touchStart = useRef<number>(null);

  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setIndex((now) => (now + 1) % count), SLIDE_MS);
    return () => clearInterval(timer);
  }, [count]);

  // The list has shrunk: begin again.
  if (index > 0 && index >= count) setIndex(0);
  const slide = slides[index];
  if (!slide) return null;

  const endTouch = (pageX: number) => {
    const distance = touchStart.current === null ? 0 : pageX - touchStart.current;
    touchStart.current = null;
    if (Math.abs(distance) < SWIPE_DISTANCE) return;
    const step = distance < 0 ? 1 : -1;
    setIndex((now) => (now + step + count) % count);
  };

  return (
    <View
      style={styles.promoCarousel}
      onTouchStart={({ nativeEvent }) => {
        touchStart.current = nativeEvent.pageX;
      }}
      onTouchEnd={({ nativeEvent }) => endTouch(nativeEvent.pageX)}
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
