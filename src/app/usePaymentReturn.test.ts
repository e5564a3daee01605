/*
 * Renders the hook with a payment link as the launch link and records the order in which its
 * effects reach the player.
 */
import { renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { setRuntimeAppLocale } from '../locale/text';
import { usePaymentReturn } from './usePaymentReturn';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockEvents: string[] = [];
jest.mock('../ui/showAlert', () => ({
  showAlert: async (title: string) => void mockEvents.push(title),
}));

test('a payment link shows the Profile at once, and its word after the account check', async () => {
  setRuntimeAppLocale('en');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('sorbix://payment?status=cancel');
  const showProfile = () => mockEvents.push('Profile');
  const runAuthBoot = async () => void mockEvents.push('account checked');
  await renderHook(() => usePaymentReturn(showProfile, runAuthBoot));
  // A real timer fires after the pending promise steps, so the whole chain has run by then.
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockEvents).toEqual(['Profile', 'account checked', 'Payment cancelled']);
});
