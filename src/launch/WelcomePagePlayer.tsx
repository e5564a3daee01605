/*
 * Shows a creator's web page on a black ground, with a spinner while it loads and a button to skip
 * it. `useWelcomePage` supplies the address, the origins and the event handlers, and receives the
 * callbacks through which the page can end. `WelcomePage` only draws what the hook returns. The
 * skip button is drawn in each state, also while there is no address.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '../locale/text';
import { textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { hasWelcomePage } from '../model/worldFields';
import { WebFrame } from '../platform/webFrame';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { useReducedMotion } from '../ui/useReducedMotion';
import { useWelcomePage, type WelcomeEnds } from './useWelcomePage';
import { READY_HOOK } from './welcomeMessages';

/**
 * The ways out come from `WelcomeEnds` and go to the hook as one object, so this component need
 * not know them one by one.
 */
interface WelcomePagePlayerProps extends WelcomeEnds {
  world: AdventureWorld;
}

/** The page that a creator has made for the moment before the story. */
export function WelcomePagePlayer(props: WelcomePagePlayerProps) {
  // Checked outside `WelcomePage`, whose hooks therefore run only for a world that has a page.
  if (!hasWelcomePage(props.world)) return null;
  // Another entry address mounts a new `WelcomePage`, and no state of the previous one carries
  // over.
  return <WelcomePage key={props.world.welcome_page?.entry_url} {...props} />;
}

function WelcomePage({ world, ...ends }: WelcomePagePlayerProps) {
  // Keeps the skip button 12 above the system's bottom inset, yet at least 20 from the edge: an
  // inset of 34 gives 46, an inset of 0 gives 20.
  const { bottom } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  const { address, origins, loading, enter, events } = useWelcomePage(world, reducedMotion, ends);
  const label = t('跳过，进入故事', 'Skip and enter story');
  // The order of the children is their order in depth: the overlay covers the page, and the button
  // lies above both. It can therefore be pressed while the page is still loading.
  return (
    <View style={styles.page}>
      {address !== undefined && (
        // A view of its own for each address: one that has crashed is of no more use.
        <WebFrame
          key={address}
          address={address}
          title={textOf(world.title)}
          origins={origins}
          loadedScript={READY_HOOK}
          {...events}
        />
      )}
      {loading && (
        <View style={styles.overlay}>
          <ActivityIndicator color="#fff" />
        </View>
      )}
      <Pressable
        role="button"
        aria-label={label}
        hitSlop={8}
        onPress={enter}
        style={({ pressed }) => [
          styles.skip,
          { bottom: Math.max(20, bottom + 12) },
          pressed && styles.skipPressed,
        ]}
      >
        <Text style={styles.skipText}>{label}</Text>
      </Pressable>
    </View>
  );
}

// The page has its own colours, so what lies over it keeps the same in every theme.
const styles = makeLiveStyles(() => ({
  page: { flex: 1, backgroundColor: '#000' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
    pointerEvents: 'none',
  },
  skip: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.34)',
    borderRadius: 999,
    backgroundColor: 'rgba(10,8,18,0.58)',
  },
  skipPressed: { backgroundColor: 'rgba(10,8,18,0.82)', transform: [{ scale: 0.97 }] },
  skipText: { color: '#fff', fontSize: 14, lineHeight: 20, fontWeight: '700' },
}));
