/*
 * Checks that an Error's own words are passed on, while an Error without words or a thrown value
 * that is no Error gives the fallback.
 */
import { ApiError } from '../api/apiError';
import { messageFromError } from './messageFromError';

test.each([
  [new ApiError('Request timed out: http://host/path', 0), 'Request timed out: http://host/path'],
  [new Error('Cannot open the page'), 'Cannot open the page'],
  [new ApiError('', 0), 'Try again.'],
  ['a thrown text', 'Try again.'],
  [undefined, 'Try again.'],
])('%p is told as %p', (failure, told) => {
  expect(messageFromError(failure, 'Try again.')).toBe(told);
});
