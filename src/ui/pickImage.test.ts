/*
 * Runs the library pickers against a faked expo-image-picker, with the real crop requests between
 * picker and test. Before each test the library offers one JPEG, and a subscriber takes the place
 * of the crop screen and keeps the latest request. A test starts a pick, waits for the request and
 * answers it with finishImageCrop, or calls `leave` to take the screen away.
 */
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';

import { finishImageCrop, subscribeImageCrop, type ImageCropRequest } from './imageCropRequests';
import { pickImageFromLibrary, pickImagesFromLibrary } from './pickImage';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  requestMediaLibraryPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));

const photo = { uri: 'file:///p.jpg', fileName: 'p.jpg', mimeType: 'image/jpeg' };
const library = (...assets: object[]) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);

let request: ImageCropRequest | null;
let leave: () => void;

beforeEach(() => {
  library(photo);
  leave = subscribeImageCrop((next) => {
    request = next;
  });
});

afterEach(() => leave());

/**
 * The pick itself cannot be awaited here, since it stays open until the crop is answered.
 * setImmediate comes after the waiting promise callbacks, so by then the request has reached the
 * subscriber.
 */
const untilAsked = () => new Promise((resolve) => setImmediate(resolve));

test('a still picture comes back cropped, or not at all', async () => {
  const pick = pickImageFromLibrary({ aspect: [1, 1], quality: 0.9 });
  await untilAsked();
  expect(request).toMatchObject({ image: photo, aspect: [1, 1], quality: 0.9 });
  await expect(pickImageFromLibrary()).rejects.toThrow('Another image is being edited');
  // An answer with a foreign id must change nothing: were this null accepted, the pick would end
  // as null and the width of 600 would never arrive.
  finishImageCrop(request!.id + 1, null);
  finishImageCrop(request!.id, { ...photo, width: 600 });
  expect(await pick).toMatchObject({ width: 600 });

  const cancelled = pickImageFromLibrary();
  await untilAsked();
  expect(request).toMatchObject({ aspect: [2, 3], quality: 0.86 });
  // Leaving ends the waiting crop with null; a pick started afterwards finds nobody to ask and
  // rejects.
  leave();
  expect(await cancelled).toBeNull();
  await expect(pickImageFromLibrary()).rejects.toThrow('Image crop UI is unavailable');
});

test.each([
  { fileName: 'a.GIF', mimeType: 'image/jpeg' },
  { fileName: 'a', mimeType: 'image/webp' },
])('a moving picture is never cropped: %j', async (moving) => {
  library({ ...photo, ...moving });
  expect(await pickImageFromLibrary({ aspect: [1, 1], allowsEditing: true })).toMatchObject(moving);
});

test('what the library does not tell is made up', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(7);
  // The ending before the query counts, so PNG wins over .gif. The second address has no ending
  // and falls back to JPEG, and a width of 0 becomes undefined.
  library({ uri: 'file:///a.PNG?x=.gif', width: 0 }, { uri: 'content://9' });
  expect(await pickImagesFromLibrary()).toMatchObject([
    { fileName: 'upload-7-1.png', mimeType: 'image/png', width: undefined },
    { fileName: 'upload-7-2.jpg', mimeType: 'image/jpeg' },
  ]);
});

test('closing the library gives nothing, a refused permission is told', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect([await pickImageFromLibrary(), await pickImagesFromLibrary()]).toEqual([null, []]);
  jest.mocked(requestMediaLibraryPermissionsAsync).mockResolvedValue({ granted: false } as never);
  await expect(pickImageFromLibrary()).rejects.toThrow('Photo library permission denied');
});
