/*
 * Checks how an avatar upload leaves the phone: its file name, its content type, its bytes and the
 * time after which it gives up. The phone's own form class stands in for Node's during each test,
 * and a fake clock runs out the time limit.
 */
import { authUploadAvatarFromUri } from './accountCalls';
import { fakeNetwork } from './fakeNetwork';

jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => new TextEncoder().encode('the picture');
  },
}));

/** The phone has a form of its own, and its own way to turn it into bytes. */
const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
/**
 * Kept so that afterEach can put it back.
 */
const nodeForm = globalThis.FormData;

beforeEach(() => {
  // Fixes Date.now(), which makes the generated names in the table predictable.
  jest.useFakeTimers({ now: 1700000000000 });
  globalThis.FormData = PhoneForm;
});

afterEach(() => {
  globalThis.FormData = nodeForm;
});

// The second case has a JPEG type but a GIF name and still gets the longer limit, so the name
// counts, capitals included.
test.each([
  { picture: { mimeType: 'image/webp' }, name: 'avatar-1700000000000.webp', seconds: 300 },
  { picture: { fileName: 'ME.GIF', mimeType: 'image/jpeg' }, name: 'ME.GIF', seconds: 300 },
  { picture: {}, name: 'avatar-1700000000000.jpg', seconds: 120 },
])('the avatar $picture leaves the phone as $name, within $seconds s', async (expected) => {
  const { picture, name, seconds } = expected;
  const sent = fakeNetwork(({ path }) => (path === '/health' ? undefined : 'silence'));
  const failed = jest.fn();
  authUploadAvatarFromUri({ uri: 'file:///cache/me', ...picture }).catch(failed);
  // Stops one millisecond early: for 120 seconds that is 119,999 ms, when the upload must still be
  // waiting.
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(failed).toHaveBeenCalled();

  expect(sent).toHaveLength(1);
  // A multipart type needs the boundary of the encoded body, so none may be set beforehand.
  expect(sent[0]?.headers.get('Content-Type')).toBeNull();
  const { body } = await convertFormDataAsync(sent[0]?.body);
  const text = new TextDecoder().decode(body);
  expect(text).toContain(`name="file"; filename="${name}"`);
  expect(text).toContain(
    `content-type: ${picture.mimeType ?? 'image/jpeg'}\r\n\r\nthe picture\r\n`,
  );
});
