/*
 * Shows one world in a sliding modal and takes the player from its details, by way of the
 * creator's opening page if there is one, to the form for a new save. `WorldView` holds the
 * current step, while `useWorldSetup` loads the world and `useNewSave` keeps the form for that
 * setup. What the opening page returns goes into this form. Leaving asks first when work would be
 * lost, and the system's back action reaches the view through a ref.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { KeyboardAvoidingView, Modal, ScrollView, Text } from 'react-native';

import { t } from '../locale/text';
import { worldCastEntities } from '../model/rosterRules';
import { firstText, textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { hasWelcomePage, worldBlurb, worldId } from '../model/worldFields';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { cancelButton } from '../ui/alertButtons';
import { SafeModalShell } from '../ui/SafeModalShell';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { useOpenings } from '../ui/useOpenings';
import { changesFromWelcomePage } from './newSaveForm';
import { NewSaveSetup } from './NewSaveSetup';
import { useNewSave } from './useNewSave';
import { useWorldSetup } from './useWorldSetup';
import { WelcomePagePlayer } from './WelcomePagePlayer';
import { WorldDetails } from './WorldDetails';
import { WaitingHero } from './WorldHero';

export interface StartWorldModalProps {
  visible: boolean;
  /** As far as the opener knows it: an entry of a list, or only `world_id`, `id` and `title`. */
  world: AdventureWorld | undefined;
  signedIn?: boolean;
  /**
   * Called only when nothing would be lost or the player has agreed to lose it.
   */
  onClose: () => void;
  /** A new save was created. The opener hides the page and opens the save. */
  onStarted: (save: { sessionId: string; title: string }) => void;
  /** The comments want a signed-in player. */
  onRequireSignIn?: () => void;
  onOpenPublicProfile?: (publicId: number) => void;
}

/** The page of one world, where a player looks around and begins a new save. */
export function StartWorldModal({ visible, world, onClose, ...page }: StartWorldModalProps) {
  // Filled by `WorldView` through `useImperativeHandle`. It is null while no view is mounted,
  // hence the `?.` where it is used.
  const opened = useRef<OpenedPage>(null);
  // Part of the view's key: when it changes, even the same world gets a new view, with its step
  // and its form starting over.
  const openings = useOpenings(visible);
  // Adjusted during the render below and not in an effect, so that no frame shows the previous
  // world. The comparison there keeps it from repeating without end.
  const [shown, setShown] = useState(world);
  // The opener forgets the world to close the page, which slides away with what it showed.
  if (world && world !== shown) setShown(world);
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={() => opened.current?.goBack()}>
      {shown && (
        // Every world has a view of its own: nothing of the last one shows on the next one's page.
        <WorldView
          key={`${openings} ${worldId(shown)}`}
          ref={opened}
          world={shown}
          onClose={onClose}
          {...page}
        />
      )}
    </Modal>
  );
}

/** For the system's back action. */
interface OpenedPage {
  goBack: () => void;
}

interface WorldViewProps extends Omit<StartWorldModalProps, 'visible' | 'world'> {
  world: AdventureWorld;
  ref: Ref<OpenedPage>;
}

function WorldView({ world: known, ref, onClose, onStarted, ...links }: WorldViewProps) {
  const id = worldId(known);
  // `details` leads to `welcome` if the loaded world has an opening page and to `setup` if not.
  // Closing either of them comes back to `details`.
  const [view, setView] = useState<'details' | 'welcome' | 'setup'>('details');
  const { loading, summary, setup, error: loadError, retry } = useWorldSetup(id);
  // Uses the world of the full setup once that is there and the summary until then, laid over what
  // the opener knew.
  const world = shownWorld(known, setup?.world ?? summary);
  const title = textOf(world.title);
  const { form, starting, error, update, start, losesWork } = useNewSave(id, setup, (sessionId) =>
    onStarted({ sessionId, title }),
  );

  const leave = async () => {
    // `losesWork` is asked first, so a player with nothing to lose is not held up by a question.
    if (!losesWork() || (await confirmsLeaving())) onClose();
  };
  // Without a dependency list the handle is renewed on each render. With a fixed list, `goBack`
  // would go on acting on the step and the form of an earlier render.
  useImperativeHandle(ref, () => ({
    // From the opening page, back is one step to the details and needs no question, since the form
    // lives in this component and stays. From the other two steps it leaves the world.
    goBack: () => (view === 'welcome' ? setView('details') : void leave()),
  }));

  // The opening page takes the whole modal, without the shell and the scroll view. Hooks must stay
  // above this return, or their number would change with the step.
  if (view === 'welcome' && setup && form) {
    return (
      <WelcomePagePlayer
        world={setup.world}
        onEnter={(payload) => {
          // The choices made on the page go into the form that the next step shows. `onFallback`
          // takes the same step but leaves the form as it was.
          update(changesFromWelcomePage(form, payload));
          setView('setup');
        }}
        onClose={() => setView('details')}
        onFallback={() => setView('setup')}
      />
    );
  }

  // A load error goes before the one from `useNewSave`. This text is left out in the `setup` step,
  // where `NewSaveSetup` gets `error` itself.
  const errorText = loadError || error;
  // The scroll view is keyed by the step, so the form begins at its top and not where the details
  // were scrolled to. Taps are `handled` so that a button works at the first touch while the
  // keyboard is open.
  return (
    <SafeModalShell>
      <KeyboardAvoidingView behavior="padding" style={styles.flex}>
        <ScrollView
          key={view}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.startWorldScroll}
        >
          {loading && <WaitingHero onBack={leave} />}
          {!loading && view === 'details' && (
            <WorldDetails
              world={world}
              cast={worldCastEntities(form?.roster.length ? form.roster : world)}
              ready={setup !== undefined}
              error={loadError}
              onBack={leave}
              onRetry={retry}
              onStart={() => setView(setup && hasWelcomePage(setup.world) ? 'welcome' : 'setup')}
              {...links}
            />
          )}
          {view === 'setup' && setup && form && (
            <NewSaveSetup
              setup={setup}
              title={title}
              form={form}
              update={update}
              error={error}
              starting={starting}
              onClose={() => setView('details')}
              onConfirm={start}
            />
          )}
          {view !== 'setup' && errorText !== '' && (
            <Text role="alert" style={[styles.startWorldError, ownStyles.error]}>
              {errorText}
            </Text>
          )}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeModalShell>
  );
}

/** What the opener knows, under what was loaded since. */
function shownWorld(known: AdventureWorld, loaded: AdventureWorld = {}): AdventureWorld {
  // The order matters: loaded fields win over known ones, and title and blurb are then set once
  // more. The spread alone would let a loaded world with an empty blurb wipe out the one from the
  // list; here the known blurb is the fallback.
  return {
    ...known,
    ...loaded,
    title: firstText(loaded.title, known.title) || t('文字冒险', 'Adventure'),
    blurb: worldBlurb(loaded) || worldBlurb(known),
  };
}

/** Half an hour can lie in a protagonist. */
async function confirmsLeaving(): Promise<boolean> {
  const answer = await showAlert(
    t('离开这个世界？', 'Leave this world?'),
    t(
      '存档还没有创建，你填写的内容不会保留。',
      'Your save has not been created yet, and what you filled in will be lost.',
    ),
    [cancelButton(), { id: 'leave', label: t('离开', 'Leave'), style: 'destructive' }],
  );
  // Only the button with this id counts as consent. Any other answer keeps the page open and the
  // form as it is.
  return answer === 'leave';
}

const ownStyles = makeLiveStyles(() => ({
  error: { paddingHorizontal: spacing.lg, paddingBottom: spacing.xl },
}));
