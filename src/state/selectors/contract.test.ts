/*
 * Checks how the questions of a contract, the renter's answers and the payment data are read. The
 * contract comes from two places: the loaded details, found by the number of the booking being
 * started, and the reservation in the session. `booked` fills the first, and tests of the second
 * write the reservation themselves.
 */
import type { CommitRecord, ContractDetails, ContractField, Reservation } from '@/client-library/records';
import { write } from '../create-slice';
import { key } from '../selecting';
import * as selectors from './contract';
import { emptyState } from './testing';

const field = (id: string, more: object = {}) => ({ id, required: false, ...more }) as ContractField;

/** A booking with the contract ACME, whose details are loaded. */
function booked(details: Partial<ContractDetails>, answers?: CommitRecord['additional_information']) {
  // The key 'ACME' and the contract number written next must agree, or the selectors find no
  // details.
  const loaded = write(emptyState, key('nuvi.tovo.contract.details'), {
    ACME: { contract_details: details as ContractDetails },
  });
  const started = write(loaded, key('nuvi.ui.reservations.initiate'), { contract_number: 'ACME' });
  return write(started, key('nuvi.ui.reservations.commit'), { additional_information: answers });
}

test('The answers are laid into what the contract asks', () => {
  // Fields 1 and 3 already carry a value, to show what answers do to it.
  const additional_information = [field('1', { value: 'old' }), field('2'), field('3', { value: 'old' })];
  const answers = [
    { id: '2', value: 'two' },
    { id: '1', value: '' },
  ];
  const read = selectors.selectContractAdditionalInfo;
  // With no answers at all the questions come back as they are, 'old' included.
  expect(read(booked({ additional_information }))).toEqual(additional_information);
  const state = booked({ additional_information }, answers);
  // Once there is any answer, each value is replaced: an empty answer wins over 'old', and field
  // 3, which has none, loses its value.
  expect(read(state).map(({ value }) => value)).toEqual(['', 'two', undefined]);
  expect(read(write(state, key('app.passengerTerms'), 'new'))).toBe(read(state));
});

test.each([
  ['none is required', [field('1')], [], true],
  ['one is missing', [field('1', { required: true }), field('2', { required: true })], ['1'], false],
  ['all are there', [field('1', { required: true }), field('2')], ['1'], true],
])('Required answers, when %s', (_, additional_information, answered, expected) => {
  // All answers are empty texts, since only the presence of the id counts.
  const answers = answered.map(id => ({ id, value: '' }));
  const contract_details = { additional_information } as ContractDetails;
  // The required fields are read from the reservation, which is why `booked` gets no details here.
  const state = write(booked({}, answers), key('nuvi.session.prax.reservation'), {
    contract_details,
  } as Reservation);
  expect(selectors.selectIsRequiredAdditionalFieldsFilledIn(state)).toBe(expected);
});

test('Without a loaded contract nothing is asked, and messages are allowed', () => {
  // ACME is loaded, but the booking names another contract, so nothing of ACME may show.
  const other = write(
    booked({ marketing_message_indicator: false, additional_information: [field('1')] }),
    key('nuvi.ui.reservations.initiate.contract_number'),
    'OTHER',
  );
  for (const state of [emptyState, other]) {
    expect(selectors.selectContractAdditionalInfo(state)).toEqual([]);
    expect(selectors.selectContractMarketingMessageIndicator(state)).toBe(true);
  }
  // The default of true must not override a stored false.
  expect(
    selectors.selectContractMarketingMessageIndicator(booked({ marketing_message_indicator: false })),
  ).toBe(false);
});

test('The payment gets texts also for what the server leaves out', () => {
  const read = (reservation: object) =>
    selectors.selectContractInfoForPaymentSection(
      write(emptyState, key('nuvi.session.prax.reservation'), reservation as Reservation),
    );
  const nothing = {
    hasAdditionalBenefits: false,
    acceptsBilling: false,
    contractNumber: '',
    contractName: '',
  };
  // The flag lies beside the contract details, so it holds even without them.
  expect(read({ contract_has_additional_benefits: true })).toEqual({
    ...nothing,
    hasAdditionalBenefits: true,
  });
  const contract_details = {
    contract_name: null,
    contract_number: 'ACME',
    contract_accepts_billing: true,
    contract_type: 'CORPORATE',
    contract_billing_account: '123',
  };
  // The null name becomes ''. The missing sub-type is undefined in the result, which `toEqual`
  // ignores.
  expect(read({ contract_details })).toEqual({
    ...nothing,
    acceptsBilling: true,
    contractNumber: 'ACME',
    contractType: 'CORPORATE',
    contractBillingAccount: '123',
  });
});
