/*
 * Runs both one-way modals against the app's own store and the British dictionary, so that texts,
 * selectors and the state of the modals are tested together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { i18n } from '@/localization';
import { booking } from '@/localization/dictionaries/en_GB/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { OneWayInvalidComboModal, OneWayInvalidComboTestIds } from './OneWayInvalidComboModal';
import { OneWayModalTitleTestID, OneWayRentalInfoModal, Policies } from './OneWayRentalInfoModal';

beforeAll(() => i18n.install('en_GB', booking));
// The tests share the store, and the first one ends with "defaultError" still shown.
beforeEach(() => hideModal());

test('either way out of two branches that do not fit may open the next modal', () => {
  // Plays an owner that opens another modal from its callback.
  const showNext = () => void showModal('defaultError');
  render(
    <Provider store={store}>
      <OneWayInvalidComboModal
        pickupLocation="Northport"
        returnLocation="Chicago"
        onNewReturnLocationPress={showNext}
        onChangePickupLocationPress={showNext}
      />
    </Provider>,
  );
  for (const button of Object.values(OneWayInvalidComboTestIds)) {
    // The press of the round before has put "defaultError" in its place, so each round shows the
    // modal again.
    act(() => void showModal('oneWayInvalidCombination'));
    expect(screen.getByText(/between Northport and Chicago\./)).toBeTruthy();
    fireEvent.press(screen.getByTestId(button));
    // The modal hides itself before it calls the owner, so the owner's showModal has the last
    // word.
    expect(selectModalVisible(globalState())).toBe('defaultError');
  }
});

test('the policy of a branch takes the place of the general text as soon as it is loaded', () => {
  showModal('oneWayRentalInfo');
  render(
    <Provider store={store}>
      <OneWayRentalInfoModal locationId="1001" code={Policies.ONE_WAY_RENTAL_INFO} />
    </Provider>,
  );
  expect(screen.getByTestId(OneWayModalTitleTestID)).toBeTruthy();

  // Where the selector looks for the branch; the "1001" has to be the locationId given above.
  const path = below(below(key('nuvi.tovo.location.by_id'), '1001'), 'location');
  // "AGE" comes first, so a selector that took the first policy instead of the one with the right
  // code would fail here.
  const policies = [
    { code: 'AGE', policy_text: '<p>Too young.</p>' },
    { code: 'DROP', policy_text: '<p>It costs <b>£50</b>.</p>' },
  ];
  act(() => void globalDispatch(setNuviState(path as never, { policies } as never)));
  // The amount stands in a <b> of its own, and getByText compares a string with the whole of a
  // text.
  expect(screen.getByText('£50')).toBeTruthy();
  expect(screen.queryByTestId(OneWayModalTitleTestID)).toBeNull();
});
