/*
 * Checks how a stored messaging record is completed, what choosing a preset or an icon writes over
 * it, and which text an empty sheet shows. The texts depend on the runtime locale, which is shared
 * state: one test switches it to Chinese, and the hook after each test sets it back to English.
 */
import { setRuntimeAppLocale } from '../locale/text';
import {
  applyCommunicationPreset,
  communicationDefaultsForIcon,
  communicationUiCopy,
  resolveCommunicationConfig,
} from './communicationConfig';

afterEach(() => setRuntimeAppLocale('en'));

/**
 * What resolving a missing record gives; the rows of the first table state just their differences
 * from it.
 */
const defaults = {
  dialogue_defaults_version: 1,
  enabled: true,
  label: '',
  icon: 'phone',
  skin: 'modern',
  channel: 'phone',
  flavor: '',
  entryPlacement: 'topbar',
  allowPlayerInitiatedChat: true,
};
const switchedOff = { enabled: false, allowPlayerInitiatedChat: false };

test.each([
  ['a missing record is on, with a phone', undefined, {}],
  ['switches from before the version mark do not count', switchedOff, {}],
  ['switches under the mark count', { dialogue_defaults_version: 1, ...switchedOff }, switchedOff],
  ['the channel follows the icon', { icon: 'owl' }, { icon: 'owl', channel: 'owl' }],
  ['an unknown icon or skin is the default', { icon: 'drum', skin: 'neon' }, {}],
  ['own texts stay', { label: 'Drums', channel: 'drum' }, { label: 'Drums', channel: 'drum' }],
  ['foreign keys go', { color: 'red' }, {}],
])('a stored messaging record: %s', (_promise, stored, differences) => {
  const resolved = resolveCommunicationConfig(stored);
  expect(resolved).toEqual({ ...defaults, ...differences });
  // Resolving its own result must change nothing. The result carries the version mark, so switches
  // that are off still count the second time; without the mark they would come back on.
  expect(resolveCommunicationConfig(resolved)).toEqual(resolved);
});

test('a preset switches messaging on and speaks the language of the moment', () => {
  expect(applyCommunicationPreset('jade_slip')).toMatchObject({
    enabled: true,
    allowPlayerInitiatedChat: true,
    icon: 'jade',
    skin: 'fantasy',
    label: 'Jade slip',
  });
  setRuntimeAppLocale('zh');
  expect(applyCommunicationPreset('jade_slip').label).toBe('传音玉简');
  // "smoke_signs" is no preset id, so the first preset is applied, in Chinese on both sides.
  expect(applyCommunicationPreset('smoke_signs')).toEqual(applyCommunicationPreset('modern_phone'));
});

test.each([
  ['crow', { icon: 'crow', channel: 'crow', skin: 'fantasy', label: 'Crow messenger' }],
  ['message', { icon: 'message', channel: 'message', skin: 'modern', label: 'Messages' }],
  ['drum', { icon: 'phone', channel: 'phone', skin: 'modern', label: 'Phone' }],
])('the icon "%s" brings its own channel, look and name', (icon, written) => {
  // "drum" is no icon and ends as a plain phone. The match ignores fields that a row does not
  // list, such as the flavor.
  expect(communicationDefaultsForIcon(icon)).toMatchObject(written);
});

test.each([
  ['owl', 'No owl post yet'],
  ['message', 'No messages yet'],
  ['drum', 'No messages yet'],
])('without messages a sheet with the icon "%s" says "%s"', (icon, text) => {
  expect(communicationUiCopy({ icon }).emptyMessages).toBe(text);
});
