import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { key, valueAt } from '@/state/selecting';
import { store } from '@/state/store';
import { useAppSelector } from '@/state/use-app-selector';
import { HoldsRecords, useHoldRecords } from './held-records';

const number = key('nuvi.session.prax.reservation.confirmation_number');
const pickup = key('nuvi.session.prax.reservation.pickup_time');
const selectNumber = valueAt(number, '');
const selectPickup = valueAt(pickup, '');

const serverSays = (confirmationNumber: string, pickupTime: string) =>
  act(() => {
    store.dispatch(setNuviState(number, confirmationNumber));
    store.dispatch(setNuviState(pickup, pickupTime));
  });

const Page = () => (
  <Text
    onPress={useHoldRecords()}
  >{`${useAppSelector(selectNumber)} at ${useAppSelector(selectPickup)}`}</Text>
);
const open = (about?: typeof selectNumber) =>
  render(
    <Provider store={store}>
      <HoldsRecords about={about}>
        <Page />
      </HoldsRecords>
    </Provider>,
  );

test('a page about one booking shows nothing of others, and goes on when it is back', () => {
  serverSays('1', 'nine');
  open(selectNumber);
  for (const [confirmationNumber, time, seen] of [
    ['1', 'ten', '1 at ten'],
    ['', '', '1 at ten'],
    ['2', 'noon', '1 at ten'],
    ['1', 'eleven', '1 at eleven'],
  ] as const) {
    serverSays(confirmationNumber, time);
    expect(screen.getByText(/at/)).toHaveTextContent(seen);
  }
});

test('what is held stands still for good', () => {
  serverSays('1', 'nine');
  open();
  serverSays('2', 'ten');
  fireEvent.press(screen.getByText(/at/));
  serverSays('', '');
  expect(screen.getByText(/at/)).toHaveTextContent('2 at ten');
});
