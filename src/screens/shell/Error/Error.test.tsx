/*
 * Checks that the error screen goes back only after a retry that succeeds. showErrorWithRetry must
 * come before the press, since it hands over the action that the screen repeats.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { navigateBack } from '@/navigation';
import { showErrorWithRetry } from '@/services/errors';
import { wrapper } from '@/services/testing';
import { Error as ErrorScreen } from './Error';

jest.mock('@/navigation', () => ({ navigateBack: jest.fn() }));
jest.spyOn(console, 'error').mockImplementation();

/**
 * Serves both as an answer and as a rejection: an answer with an ERROR message counts as a failure
 * too.
 */
const refused = { messages: [{ code: 'NO', message: 'No', priority: 'ERROR' }] };

test.each([
  ['is refused again', async () => refused, 0],
  ['fails again', () => Promise.reject(refused), 0],
  ['succeeds', async () => ({ messages: [] }), 1],
])('leaves when what failed %s: %p', async (_, action, returns) => {
  // Drops the calls counted in earlier cases.
  jest.mocked(navigateBack).mockClear();
  showErrorWithRetry(action, undefined);
  render(<ErrorScreen />, { wrapper });
  fireEvent.press(screen.getByText('Try again'));
  const title = returns ? 'Error' : 'Still not working, try again later';
  expect(await screen.findByText(title)).toBeTruthy();
  expect(navigateBack).toHaveBeenCalledTimes(returns);
});
