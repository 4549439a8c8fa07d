/*
 * Calls `leaveSearch` with the real store and a mocked navigation, then reads the outcome from
 * either. The first cases leave by `navigateBack`, the last by `dismissToScreen`.
 */
import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { ContractDetails, RentalLocation, ResInitiateRecord } from '@/client-library/records';
import { dismissToScreen, navigateBack } from '@/navigation';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectDealSelected } from '@/state/selectors/app-ui';
import { setDealSelected } from '@/state/slices/booking';
import '@/state/store';
import { leaveSearch } from './leave-search';

// Jest replaces the module's functions with mocks, so no navigator is needed.
jest.mock('@/navigation');

// Both start with a deal; only the page of local deals loses it.
test.each([
  ['localDealsDetailsScreen', undefined],
  ['ldtScreen', 'DEAL1'],
])('who goes back to %s has the deal %s', (lastPage, deal) => {
  setDealSelected({ contract_number: 'DEAL1' } as ContractDetails);
  leaveSearch({ lastPage });
  expect(selectDealSelected(globalState())?.contract_number).toBe(deal);
  expect(navigateBack).toHaveBeenCalled();
});

// Both branches have the same coordinates, so the titles tell which end went where. The pickup is
// compared as a JSON string, so the order of its keys matters: the title comes first.
test('the map comes back around the return branch, and knows where the trip begins', () => {
  const at = (city: string) =>
    ({
      id: city,
      address: { city, country_code: 'GB' },
      gps: { latitude: 1, longitude: 2 },
    }) as RentalLocation;
  const booking: ResInitiateRecord = { pickup_location: at('Northport'), return_location: at('Southport') };
  void globalDispatch(setNuviState(key('nuvi.ui.reservations.initiate'), booking));
  const place = { latitude: '1', longitude: '2' };
  leaveSearch({ lastPage: 'map', isOneWay: 'true' });
  expect(jest.mocked(dismissToScreen).mock.calls[0]?.[0].params).toEqual({
    ...place,
    title: 'Southport, GB',
    type: 'selectedLocation',
    canResetFilters: 'true',
    isOneWay: 'true',
    oneWayPickupLocationData: JSON.stringify({ title: 'Northport, GB', ...place }),
  });
});
