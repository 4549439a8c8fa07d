import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { i18n } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { ScreenBoundary } from './ErrorBoundary';
import { tellUnhandledFailure } from './unhandled-failures';

const errors = jest.spyOn(console, 'error').mockImplementation();
const told = () =>
  errors.mock.calls
    .map(line => line.slice(2).join(' ').trim())
    .filter(line => /^(Error B|Unhandled)/.test(line));
beforeEach(() => {
  errors.mockClear();
  hideModal();
});

const refusal = { code: 'A1', message: 'No car left', fetchingKey: 'cars?last_name=Lee' };

test.each([
  [
    'a refusal',
    refusal,
    'mainFallbackErrorModal',
    'No car left',
    /^Unhandled API Error: (?!.*Lee)[^]*"cars"/,
  ],
  [
    'an ended session',
    { code: 'RESERVATION_SESSION_EXPIRED', message: 'Over' },
    'sessionTimeout',
    '',
    /Over/,
  ],
  ['an exception', new TypeError('x is undefined'), '', '', /^Unhandled error: x is undefined$/],
  ['a cancelled call', { code: 'ERR_CANCELED', message: 'canceled' }, '', '', undefined],
  ['a session that has ended', { code: '401', message: 'Sign in first.' }, '', '', undefined],
  ['a missing network', { alternativeError: 'ERR_NETWORK' }, '', '', undefined],
  ['a needed update', null, '', '', undefined],
])('%s that nobody handled', (_, failure, modal, text, line) => {
  tellUnhandledFailure(failure);
  expect([selectModalVisible(store.getState()), selectModalText(store.getState())]).toEqual([modal, text]);
  expect(told()).toEqual(line ? [expect.stringMatching(line)] : []);
});

describe('a screen that fails to draw', () => {
  i18n.install('en_GB', { alert_service_error_okay: 'OK' });
  let drawn: number;
  let failures: number;
  let text: string;
  const Broken = () => {
    drawn += 1;
    if (failures > 0) throw new Error(text);
    return <Text>Whole</Text>;
  };
  const open = () =>
    render(
      <>
        <Text>Beside it</Text>
        <ScreenBoundary>
          <Broken />
        </ScreenBoundary>
      </>,
    );

  it('stands again by itself once, then only after a press', async () => {
    [drawn, failures, text] = [0, 1, 'nonExistingValue of view 7'];
    open();
    await act(async () => undefined);
    expect(told()).toHaveLength(2);
    const drawnByItself = drawn;
    await act(async () => undefined);
    expect(drawn).toBe(drawnByItself);

    failures = 0;
    fireEvent.press(screen.getByText('OK'));
    expect(await screen.findByText('Whole')).toBeTruthy();
  });

  it('waits for a press after any other failure, and leaves the rest alone', async () => {
    [drawn, failures, text] = [0, 1, 'x is undefined'];
    open();
    await act(async () => undefined);
    expect(told()).toEqual(['Error Boundary Caught: Error: x is undefined']);
    expect(screen.getByText('Beside it')).toBeTruthy();
  });
});
