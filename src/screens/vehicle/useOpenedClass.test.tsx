/*
 * Checks which total the hook shows for the opened class, and when that counts as a net rate. Each
 * case fills the real store with a reservation and price details, selects a class, and then
 * renders the hook over that store.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { setSelectedCarCode } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useOpenedClass } from './useOpenedClass';

const priced = (amount: string) => ({
  car_class_details: { vehicle_rates: [{ price_summary: { estimated_total_view: { amount } } }] },
});

// Two days with points pick the details under 'ECAR-2', hence 40.00. For one day there are no such
// details, and the plain 'ECAR' total of 100.00 is expected. A total of zero is a net rate, but a
// missing total is not.
test.each([
  ['ECAR', 0, '100.00', false],
  ['ECAR', 2, '40.00', false],
  // Those are days of another class.
  ['ECAR', 1, '100.00', false],
  ['NCAR', 0, '0.00', true],
  ['ZCAR', 0, undefined, false],
])('of %s with %i days paid with points it shows the total %s', (code, days, total, isNetRate) => {
  // ZCAR is sold out and has no details below, so its case covers a class without any price.
  const reservation = {
    car_classes: [{ code: 'ECAR' }, { code: 'NCAR' }, { code: 'ZCAR', status: 'SOLD_OUT' }],
    redemption_day_count: days,
  };
  void globalDispatch(setNuviState(key('nuvi.session.prax.reservation'), reservation as never));
  const details = { ECAR: priced('100.00'), 'ECAR-2': priced('40.00'), NCAR: priced('0.00') };
  void globalDispatch(setNuviState(key('nuvi.tovo.reservation.car_class_details'), details as never));
  setSelectedCarCode(code);
  // The provider gets the same store that was filled above, so the hook sees the selected class on
  // its first render.
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { carClassDetails, shouldShowNetRate } = renderHook(useOpenedClass, { wrapper }).result.current;
  // The optional steps let the class without rates give undefined instead of throwing.
  expect([
    carClassDetails.vehicle_rates?.[0]?.price_summary.estimated_total_view.amount,
    shouldShowNetRate,
  ]).toEqual([total, isNetRate]);
});
