/*
 * Drives the booking actions against the real store and reads the result back from the global
 * state. Importing the store module matters for its side effect: loading it creates the store and
 * registers it globally, which must happen before an action is called. The state carries over from
 * one test to the next, as nothing here resets it.
 */
import type { DealsFeed } from '@/client-library/records';
import { globalState } from '../global-store';
import { key, toPlain } from '../selecting';
import '../store';
import {
  setCarClassCode,
  setCidAuthPin,
  setDeals,
  setExtraInfo,
  setMileageFilters,
  setSortingOption,
  unsetCidAuthPin,
} from './booking';

const app = () => toPlain<object>(globalState().get('app'));

test('What is put back to its start leaves no trace, and no change is no news', () => {
  const before = globalState();
  setCidAuthPin('ABC');
  unsetCidAuthPin();
  expect(app()).toStrictEqual(toPlain(before.get('app')));

  const now = globalState();
  setSortingOption('FEATURED');
  setMileageFilters([]);
  // toBe compares identity, so writing equal values, even a fresh empty array, must give back the
  // very same state object.
  expect(globalState()).toBe(now);
});

test('Records are replaced whole', () => {
  const fuel = { name: 'Fuel', content: 'A full tank' };
  setExtraInfo({ ...fuel, inconspicuousDisclosure: 'Read this', exclusionPolicyText: 'And this' });
  setExtraInfo(fuel);
  expect(app()).toHaveProperty('vehicleExtraInfo', fuel);

  // This feed has no dealsEnabled, and setDeals writes its parent path, so the flag must read as
  // undefined afterwards.
  const feed = { messages: [], promotions: [] } as Partial<DealsFeed> as DealsFeed;
  setDeals(feed);
  expect(globalState().getIn(key('app.deals.dealsEnabled'))).toBeUndefined();
});

test('No class to take over is no value at all, not null', () => {
  setCarClassCode('ECAR');
  setCarClassCode();
  expect(globalState().getIn(key('app.reservation.carClassCode'))).toBeUndefined();
});
