/*
 * Checks how details of coupons, contracts, ages and filters are put together from several
 * sources. The first two tests read one prepared state, in which the booking and the fetched
 * answers disagree on purpose, so that the result shows which source wins.
 */
import { STATE } from '../constants';
import type { AgeOption, RentalLocation, VehicleFilter } from '../records';
import { casteImmutable } from '../store/caste-immutable';
import { makeStore } from '../store/make-store';
import {
  getContractDetails,
  getCouponsDetails,
  getRentersAgeOptions,
  getVehicleSelectLabelByCode,
} from './reservation-details';

const reservation = {
  coupons: [{ code: 'SAVE', type: 'BOOKED' }],
  contract_number: 'ACME',
  contract_details: { contract_name: 'Acme of the booking' },
};
/**
 * `setIn` returns a new state and leaves the store as it was, so no action is needed and the tests
 * can share the result.
 */
const state = makeStore()
  .getState()
  .setIn([...STATE.SESSION, 'prax', 'reservation'], casteImmutable(reservation))
  .setIn([...STATE.TOVO.COUPON.DETAILS, 'SAVE'], casteImmutable({ code: 'SAVE', type: 'ASKED', percent: 5 }))
  .setIn(
    [...STATE.TOVO.CONTRACT.DETAILS, 'ACME'],
    casteImmutable({ contract_details: { contract_name: 'Acme', contract_type: 'CORPORATE' } }),
  );

test('joins what is known of coupons, the booking last', () => {
  // The fetched answer is looked up in capitals, so 'save' finds it and takes over its code
  // 'SAVE'. The booking is compared with the code as typed, so only the first entry gets 'BOOKED'.
  expect(getCouponsDetails(['SAVE', 'save', 'NEW'], state)).toEqual([
    { code: 'SAVE', type: 'BOOKED', percent: 5 },
    { code: 'SAVE', type: 'ASKED', percent: 5 },
    { code: 'NEW' },
  ]);
  expect(getCouponsDetails([], state)).toBeUndefined();
});

test('joins what is known of a contract, the booking only when it is its own', () => {
  expect(getContractDetails('ACME', state)).toEqual({
    contract_number: 'ACME',
    contract_name: 'Acme of the booking',
    contract_type: 'CORPORATE',
  });
  // The booking belongs to 'ACME', so its name must not leak into another contract.
  expect(getContractDetails('OTHER', state)).toEqual({ contract_number: 'OTHER' });
  expect(getContractDetails('OTHER', makeStore().getState())).toEqual({ contract_number: 'OTHER' });
});

test('takes the ages of a branch, and for a city those of its country', () => {
  const age = (label: string): AgeOption[] => [{ label, value: label, selected: false }];
  const countries = casteImmutable<Record<string, AgeOption[]>>({ GB: age('23+') });
  const branch = {
    address: { country_code: 'GB' },
    additional_data: { age_options: age('25+') },
  } as RentalLocation;

  expect(getRentersAgeOptions(branch, countries)).toEqual(age('25+'));
  expect(getRentersAgeOptions({ ...branch, type: 'CITY' }, countries)).toEqual(age('23+'));
  expect(getRentersAgeOptions({ ...branch, is_branch: false }, countries)).toEqual(age('23+'));
  // A city without a known country gives an empty list, while a branch without ages, as below,
  // gives undefined.
  expect(getRentersAgeOptions({ type: 'CITY' }, countries)).toEqual([]);
  expect(getRentersAgeOptions({})).toBeUndefined();
});

test('finds the text of a filter code', () => {
  const filters = [
    { filter_values: [{ code: 'A', description: 'Automatic' }] },
    { filter_values: [{ code: 'M', description: 'Manual' }] },
  ] as VehicleFilter[];
  expect(getVehicleSelectLabelByCode(filters, 'M')).toBe('Manual');
  expect(getVehicleSelectLabelByCode(filters, 'X')).toBeUndefined();
});
