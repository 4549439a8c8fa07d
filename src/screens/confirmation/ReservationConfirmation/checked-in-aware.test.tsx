/*
 * Pins down which source useCheckedInAwareData trusts for each value: the booking or the check-in
 * ticket. Each case writes a booking and perhaps a ticket into the real store, renders the hook
 * and compares a condensed result. Times follow a ticket with the same number and both times,
 * while car, extras and charge type wait until check-in is complete.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Extra } from '@/client-library/records';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { useCheckedInAwareData } from './useCheckedInAwareData';

const withStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * One rate with one selected piece of equipment is enough to tell by name, extra and charge type
 * which car class was used.
 */
const carClass = (name: string, extra: string, charge_type: string) => ({
  name,
  status: 'AVAILABLE_AT_CONTRACT_RATE',
  vehicle_rates: [
    {
      charge_type,
      extras: { equipment: [{ code: extra, status: 'OPTIONAL', selected_quantity: 1 } as Extra] },
    },
  ],
});

const booked = {
  confirmation_number: '7',
  pickup_time: 'booked',
  return_time: 'booked',
  car_class_details: carClass('Booked', 'SEAT', 'PAYLATER'),
};
const ticket = {
  confirmation_number: '7',
  pickup_time: 'changed',
  return_time: 'changed',
  car_class_details: carClass('Upgraded', 'GPS', 'PREPAY'),
};
/**
 * This is spread into the booking, not the ticket: completion is read from the reservation.
 */
const checkedIn = { frictionless_data: { universal_check_in_complete: true } };

/**
 * A REDEMPTION charge type on the booking itself changes nothing here; PAYLATER still comes from
 * the rate of the car class.
 */
const asBooked = { name: 'Booked', extras: ['SEAT'], chargeType: 'PAYLATER', isPromotionApplicable: true };
const asChecked = { name: 'Upgraded', extras: ['GPS'], chargeType: 'PREPAY', isPromotionApplicable: false };

test.each([
  ['without a check-in', {}, undefined, { ...asBooked, time: 'booked' }],
  [
    'beside the ticket of another',
    {},
    { ...ticket, confirmation_number: '8' },
    { ...asBooked, time: 'booked' },
  ],
  ['beside a ticket without times', {}, { ...ticket, return_time: '' }, { ...asBooked, time: 'booked' }],
  ['while its check-in is not complete', {}, ticket, { ...asBooked, time: 'changed' }],
  ['paid with points', { charge_type: 'REDEMPTION' }, undefined, { ...asBooked, time: 'booked' }],
  ['once it is checked in', checkedIn, ticket, { ...asChecked, time: 'changed' }],
  [
    'checked in with a ticket without prices',
    checkedIn,
    { ...ticket, car_class_details: { name: 'Upgraded' } },
    { ...asChecked, extras: [], chargeType: '', time: 'changed' },
  ],
])('A booking %s', (_, change, itsTicket, expected) => {
  // Both the booking and the ticket are written anew for each case, so no ticket from the case
  // before remains.
  globalDispatch(
    setNuviState(key('nuvi.session'), {
      prax: { reservation: { ...booked, ...change } },
      check_in: { ticket: itsTicket },
    } as never),
  );
  const { result } = renderHook(useCheckedInAwareData, { wrapper: withStore });
  const { pickUpTime, returnTime, formattedExtras, carClassDetails, chargeType, isPromotionApplicable } =
    result.current;
  // Each fixture uses one word for both times, so a pair mixed from two sources fails here. With
  // an empty return time, the ticket's pickup must not be used either.
  expect(returnTime).toBe(pickUpTime);
  expect({
    time: pickUpTime,
    extras: formattedExtras.equipment.selected.map(({ code }) => code),
    name: carClassDetails?.name,
    chargeType,
    isPromotionApplicable,
  }).toEqual(expected);
});
