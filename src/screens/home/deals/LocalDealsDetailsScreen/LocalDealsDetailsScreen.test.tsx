/*
 * Renders the details screen against the real store and presses its booking button, with only
 * navigation and the contract call replaced. Each case sets what the server and the route
 * parameters say, then checks three results: the selected deal, the coupon of the new reservation
 * and the page that opens. The store outlives a test, so the state that matters is set again
 * before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { actions } from '@/client-library';
import type { ContractDetails } from '@/client-library/records';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { fetchContractDetails } from '@/services/calls/booking';
import { hideModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectDealSelected, selectModalVisible } from '@/state/selectors/app-ui';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { setDeals, setDealSelected } from '@/state/slices/booking';
import { store } from '@/state/store';
import { LocalDealsDetailsScreen } from './LocalDealsDetailsScreen';

jest.mock('@/navigation', () => ({
  isInBooking: () => false,
  navigateTo: jest.fn(),
  useLocalRouteParams: jest.fn(),
}));
// The rest of the module stays real. Only the contract request is replaced, and serverAnswers
// decides its outcome for each case.
jest.mock('@/services/calls/booking', () => ({
  ...jest.requireActual<object>('@/services/calls/booking'),
  fetchContractDetails: jest.fn(),
}));

const contract = { contract_number: 'DEAL1', contract_name: 'Three days for two' } as ContractDetails;
/**
 * Selected before each test, so a case that expects no deal proves that the old selection was
 * cleared and not merely never set.
 */
const earlier = { ...contract, contract_name: 'An earlier deal' };
/**
 * The feed's entry has the same code as the contract but another title, so the name in the result
 * tells which of the two was used.
 */
const listed = {
  cid: 'DEAL1',
  long_title: 'Stay longer',
  short_title: '',
  small_description: '',
  long_description: '',
  deals_termsapply: '',
  image: { 480: 'a', 640: 'b', 1280: 'c' },
};

/** The server knows the contract, or has no answer. */
function serverAnswers(isKnown: boolean): void {
  jest.mocked(fetchContractDetails).mockImplementation(async code => {
    // A forced update rejects with nothing.
    if (!isKnown) throw null;
    // The answer goes into the store under the code that was asked for, as the screen reads it
    // from there and not from the return value.
    const path = [...key('nuvi.tovo.contract.details'), code];
    await globalDispatch(actions.setNuviState(path as never, { contract_details: contract } as never));
    return undefined as never;
  });
}

async function open(params: Record<string, string>) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(
    <Provider store={store}>
      <LocalDealsDetailsScreen />
    </Provider>,
  );
  // Lets the promises started by the first render settle, so that the button is pressed after the
  // contract request has been answered or refused.
  await act(async () => undefined);
}

beforeEach(() => {
  jest.clearAllMocks();
  hideModal();
  void globalDispatch(actions.deleteNuviState(key('nuvi.tovo.contract.details')));
  setDeals({
    dealsEnabled: true,
    messages: [],
    promotions: [{ dealsType: 'local', displayName: '', deals: [listed] }],
  });
  setDealSelected(earlier);
});

// Columns: case, whether the server knows the contract, route parameters, expected name, expected
// coupon. The first two links say "deal1" and still expect "DEAL1", so the case of letters in a
// link must not matter.
test.each([
  ['a known contract', true, { cid: 'deal1' }, 'Three days for two', 'DEAL1'],
  // The start of the booking asks for it again, and says when there is none.
  ['a contract that only the feed names', false, { cid: 'deal1' }, 'Stay longer', 'DEAL1'],
  ['the weekend special', false, { cid: 'WKND1', isWeekendSpecial: 'true' }, 'WEEKEND SPECIAL', 'WKND1'],
  ['a deal that nobody knows', false, { cid: 'OLD1' }, undefined, ''],
])('books %s', async (_, isKnown, params, name, code) => {
  serverAnswers(isKnown);
  await open(params);
  // No dialog may be open before the press, even where the server refused the contract.
  expect(selectModalVisible(globalState())).toBe('');
  fireEvent.press(screen.getByText(/deals_book_cta/));

  expect(selectDealSelected(globalState())?.contract_name).toBe(name);
  // A reservation without coupons reads as an empty code, which is what the unknown deal expects.
  expect(selectInitiateReservation(globalState()).coupons?.[0] ?? '').toBe(code);
  expect(navigateTo).toHaveBeenCalledWith({
    pathname: 'locationSearch',
    params: { lastPage: code ? 'localDealsDetailsScreen' : undefined },
  });
});
