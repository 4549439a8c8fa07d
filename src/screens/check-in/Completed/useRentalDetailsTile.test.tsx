/*
 * Checks the rental tile's hook together with getInstructions against tickets put into the real
 * store. Navigation is mocked and translation returns its key, so the expectations name keys and
 * routes instead of wording. The helper show stores a ticket, renders the hook once and hands back
 * its result. The cases cover the four ways to get the car, the block on changes, and the route to
 * the branch details.
 */
import { renderHook } from '@testing-library/react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CheckInTicket } from '@/client-library/records';
import { navigateTo } from '@/navigation';
import { key } from '@/state/selecting';
import { setBlockModifyCancel } from '@/state/slices/account';
import { store } from '@/state/store';
import { inStack } from '../testing';
import { getInstructions } from './instructions';
import { useRentalDetailsTile } from './useRentalDetailsTile';

// Jest lifts these mocks above the imports, so the modules under test already load with them.
jest.mock('@/localization', () => ({ tx: (key: string) => key }));
jest.mock('@/navigation');

/**
 * The second street line is empty on purpose: it must come out as '' and not be dropped.
 */
const branch = {
  id: '1002',
  name: 'Northport City',
  address: {
    street_addresses: ['1 Main Road', ''],
    city: 'Troy',
    country_subdivision_code: 'NY',
    postal: '12180',
  },
  secured_lot_indicator: true,
};
/**
 * It has no subdivision, and its last line is expected with a space, 'Northport NP1 4DD', where a
 * branch has commas.
 */
const home = { street_addresses: ['7 Hill Street', 'Flat 2'], city: 'Northport', postal: 'NP1 4DD' };
const methodOf = (type: string) => ({ method_of_pickup: { type, address: home } });

/**
 * The ticket is spread after the default branch, so a case can replace pickup_location as a whole.
 * The hook is unmounted before the next case changes the store, yet the last result and its
 * handlers can still be used.
 */
function show(ticket: object, isModify = false) {
  store.dispatch(
    setNuviState(key('nuvi.session.check_in.ticket'), {
      pickup_location: branch,
      ...ticket,
    } as CheckInTicket),
  );
  const { result, unmount } = renderHook(() => useRentalDetailsTile(), { wrapper: inStack(isModify) });
  unmount();
  return result.current;
}

// Each row gives a name, the ticket's changes, whether the place is away from the branch, three
// address lines, the word in the instruction keys and the number of steps. The second row has just
// a city, so its lines are '', '' and 'Troy', with no stray commas.
it.each([
  ['at a branch with a closed car park', {}, false, ['1 Main Road', '', 'Troy, NY, 12180'], 'secure', 3],
  [
    'at a branch with a counter',
    { pickup_location: { ...branch, secured_lot_indicator: false, address: { city: 'Troy' } } },
    false,
    ['', '', 'Troy'],
    'unsecure',
    2,
  ],
  [
    'with the car brought',
    methodOf('DELIVER'),
    true,
    ['7 Hill Street', 'Flat 2', 'Northport NP1 4DD'],
    'delivery',
    2,
  ],
  [
    'with the renter fetched',
    methodOf('PICK_UP'),
    true,
    ['7 Hill Street', 'Flat 2', 'Northport NP1 4DD'],
    'collection',
    2,
  ],
] as const)('tells of a rental %s', (_, ticket, isElsewhere, lines, way, count) => {
  const tile = show(ticket);
  expect(tile.isDeliveryOrPickup).toBe(isElsewhere);
  expect([tile.locationAddress, tile.locationAddressTwo, tile.locationAddressThree]).toEqual(lines);

  // Merged the same way as in show, so the tile and the steps are judged on the same ticket.
  const steps = getInstructions({ pickup_location: branch, ...ticket } as CheckInTicket);
  expect(steps).toHaveLength(count);
  expect(steps[0]?.title).toBe(`check_in_confirm_${way}_instructions1_title`);
});

it('offers what the ticket allows, until the server has refused it', () => {
  expect(show({}).postCheckInActions).toBe(false);
  const ticket = { confirmation_number: '70010', incomplete_rental_allow_modify: true };
  expect(show(ticket)).toMatchObject({ postCheckInActions: true, eligibleToCancel: false });
  // The block holds one confirmation number: 70010 loses its actions, while the same ticket under
  // 70011 keeps them.
  setBlockModifyCancel('70010');
  expect(show(ticket).postCheckInActions).toBe(false);
  expect(show({ ...ticket, confirmation_number: '70011' }).postCheckInActions).toBe(true);
});

it('leads to the branch in its own stack, and nowhere without one', () => {
  for (const isModify of [false, true]) show({}, isModify).navigateToLocationDetails();
  // A branch without an ID must add no call, so the list below still has two entries.
  show({ pickup_location: {} }).navigateToLocationDetails();
  expect(jest.mocked(navigateTo).mock.calls.map(([{ pathname, params }]) => [pathname, params])).toEqual([
    ['checkInLocationDetails', { locationId: '1002', backScreen: 'checkInCompleted' }],
    ['postCheckInLocationDetails', { locationId: '1002', backScreen: 'postCheckInModifyCompleted' }],
  ]);
});
