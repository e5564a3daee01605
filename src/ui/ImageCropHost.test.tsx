/*
 * Drives the crop dialog through its host, with the native image editor replaced by a fake that
 * records each edit. A request is opened, the first attempt is made to fail, and the second is
 * pressed twice. The promise from the request must then resolve once the retry has saved, and the
 * dialog must be gone.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { ImageManipulator } from 'expo-image-manipulator';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import 'react-native-gesture-handler/jestSetup';

import { ImageCropHost } from './ImageCropHost';
import { requestImageCrop } from './imageCropRequests';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { PNG: 'png', JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));

const edge = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const photo = { uri: 'file:///p.jpg', fileName: 'p.jpg', mimeType: 'image/jpeg', width: 3000 };

test('a crop that fails can be tried again, and two taps run it once', async () => {
  const edits: unknown[] = [];
  const saved = { uri: 'file:///new.jpg', width: 1200, height: 1800 };
  const drawn = { saveAsync: async () => saved, release: () => undefined };
  // Push returns the new length, which is at least 1, so each step records its argument and hands
  // back the editor for chaining.
  const editor = {
    crop: (rectangle: unknown) => edits.push(rectangle) && editor,
    resize: (size: unknown) => edits.push(size) && editor,
    renderAsync: jest.fn(async () => drawn).mockRejectedValueOnce(new Error('')),
    release: () => undefined,
  };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(editor as never);
  const user = userEvent.setup();

  await render(<ImageCropHost />, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={edge}>{children}</SafeAreaProvider>
    ),
  });
  let cropped: Promise<unknown> = Promise.resolve();
  // The host has to be mounted first: a request without a listener is rejected.
  await act(() => {
    cropped = requestImageCrop({ ...photo, height: 3000 }, [2, 3], 0.86);
  });
  await user.press(screen.getByRole('button', { name: 'Use image' }));
  expect(screen.getByText('Crop failed. Please retry.')).toBeVisible();

  // Drops what the failed attempt recorded, so that the list below holds the retry alone.
  edits.length = 0;
  const useImage = screen.getByRole('button', { name: 'Use image' });
  // Both presses fall into one act, on the same button element; a second run would add another
  // crop and resize to the list.
  await act(() => {
    void fireEvent.press(useImage);
    void fireEvent.press(useImage);
  });
  expect(await cropped).toEqual({ ...saved, fileName: 'p.jpg', mimeType: 'image/jpeg' });
  // The widest 2:3 part of 3000 by 3000 is 2000 wide, which leaves 500 on either side; its height
  // of 3000 is above 1800 and is reduced.
  expect(edits).toEqual([
    { width: 2000, height: 3000, originX: 500, originY: 0 },
    { height: 1800 },
  ]);
  expect(screen.queryByText('Crop image')).toBeNull();
});
