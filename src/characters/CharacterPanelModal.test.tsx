/*
 * Tests what the character panel does when saving fails: edits stay for another try, and a failure
 * that comes after closing is silent. `openPanel` renders the real panel with a small cast, while
 * the alert is mocked and its words gather in `mockAlerts`, which is emptied before each test.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setRuntimeAppLocale } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { CharacterPanelModal, type CharacterPanelModalProps } from './CharacterPanelModal';

const mockAlerts: string[] = [];
// Jest lifts this call above the imports; the factory may refer to `mockAlerts` because that name
// begins with `mock`.
jest.mock('../ui/showAlert', () => ({
  // Keeps title and message as one string, such as "Save failed: No line.", and leaves out any
  // buttons. It resolves to undefined, so no button counts as pressed.
  showAlert: async (...words: string[]) => void mockAlerts.push(words.slice(0, 2).join(': ')),
}));

const hero: RosterEntity = {
  entity_id: 'wren',
  name: 'Wren',
  is_protagonist: true,
  identity: 'Ferry keeper',
  notes: 'Left-handed｜Special ability: shelters a flame',
};
const rival: RosterEntity = {
  entity_id: 'pale',
  name: 'Mr. Pale',
  role: 'Rival of the player',
  notes: 'Special ability: is never wet',
};
/**
 * Not a character, yet a save has to hand it back unchanged and in its place.
 */
const harbour: RosterEntity = { entity_id: 'harbour', name: 'Old Customs', type: 'location' };

/**
 * `SafeAreaProvider` waits for insets before it renders its children, and no native side measures
 * them in a test.
 */
const screenMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const user = userEvent.setup();
const press = (name: string) => user.press(screen.getByRole('button', { name }));

/**
 * `props` are spread last, so a test can replace any default, `onSave` included.
 */
async function openPanel(props: Partial<CharacterPanelModalProps>) {
  const onClose = jest.fn();
  const panel = (visible: boolean) => (
    <SafeAreaProvider initialMetrics={screenMetrics}>
      <CharacterPanelModal
        visible={visible}
        entities={[hero, harbour, rival]}
        lockedFields={['identity']}
        onClose={onClose}
        onSave={() => undefined}
        {...props}
      />
    </SafeAreaProvider>
  );
  const { rerender } = await render(panel(true));
  return { onClose, close: () => rerender(panel(false)) };
}

beforeEach(() => {
  setRuntimeAppLocale('en');
  mockAlerts.length = 0;
});

test('a save that fails keeps the panel and its edits; the next one sends them again', async () => {
  const onSave = jest
    .fn()
    .mockRejectedValueOnce(new Error('No line.'))
    .mockResolvedValue(undefined);
  const { onClose } = await openPanel({ onSave });
  await press('Edit Wren');
  // Identity is locked for the protagonist, so her open form must not offer it.
  expect(screen.queryByLabelText('Identity')).toBeNull();
  await user.type(screen.getByLabelText('Goals & motives'), 'Sleep');
  await press('Save');
  expect(mockAlerts).toEqual(['Save failed: No line.']);
  expect(onClose).not.toHaveBeenCalled();

  await press('Save');
  expect(onClose).toHaveBeenCalledTimes(1);
  // The failed try must not have used up or altered the edits.
  expect(onSave.mock.calls[1]).toEqual(onSave.mock.calls[0]);
  expect(onSave).toHaveBeenLastCalledWith(
    // The server writes the hero's ability into the notes by itself; nobody else loses a word.
    [{ ...hero, notes: 'Left-handed', goal: 'Sleep' }, harbour, rival],
    { wren: ['goal'], harbour: [], pale: [] },
  );
});

test('a save that fails after the panel was closed is not told', async () => {
  // A placeholder until the panel calls `onSave`, which puts the real `reject` here; hence Save is
  // pressed before `fail` is called.
  let fail = (_error: Error) => undefined as void;
  const onSave = () => new Promise<void>((_resolve, reject) => (fail = reject));
  const { close } = await openPanel({ onSave });
  await press('Save');
  await close();
  fail(new Error('Too late.'));
  // Gives the handlers of the rejected promise a turn to run. Without the wait the list would be
  // empty whether or not an alert was on its way.
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockAlerts).toEqual([]);
});
