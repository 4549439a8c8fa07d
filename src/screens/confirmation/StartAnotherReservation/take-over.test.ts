/** @jest-environment node */
import type { NuviSession } from '@/client-library/records';
import { startSandbox } from '@/client-library/testing';
import { retrieveReservation, startAnotherReservation } from '@/services/calls/booking';
import { TripTypesList } from '@/state/constants/action-keys';
import { globalState } from '@/state/global-store';
import {
  selectCarClassCode,
  selectReservationTripType,
  selectShouldIncludeCollection,
  selectShouldIncludeDelivery,
} from '@/state/selectors/app-ui';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectLdtActiveCarClassFilters } from '@/state/selectors/content';
import { selectContractNumber } from '@/state/selectors/contract';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { selectSession } from '@/state/selectors/reservation-session';
import '@/state/store';
import type { FieldId } from './reusable-fields';
import { takeOver, type TakeOver } from './take-over';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
  // Empty implementations keep the console quiet while the tests run.
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
// Every test begins with a reset sandbox, so a planned failure must be set up inside the test that
// needs it.
beforeEach(() => sandbox.reset({ HTTP_ENABLE_RETRY: false }));
afterAll(() => sandbox.close());

/** Repeats Ann Lee's booking with these parts of it. */
async function repeat(confirmationNumber: string, chosen: FieldId[], change: Partial<TakeOver> = {}) {
  await retrieveReservation({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });
  // Read before the next booking is started, so that it holds the session of the retrieved one.
  const booked = selectSession(globalState());
  const { session: started } = await startAnotherReservation(chosen);
  // The changes are spread last and so can replace the refusal flag or the started session. The
  // second argument passes each call through as it is.
  await takeOver({ chosen, booked, started, isRefused: false, ...change }, call => call);
  const state = globalState();
  // Read only after takeOver has finished, so the result shows what it left in the store.
  const { pickup_location_id, return_location_id, pickup_time } = selectInitiateReservation(state);
  return {
    branches: [pickup_location_id, return_location_id],
    hasTimes: Boolean(pickup_time),
    classes: selectLdtActiveCarClassFilters(state),
    classCode: selectCarClassCode(state),
    contract: selectContractNumber(state) ?? '',
    commit: selectCommitState(state),
    stops: [selectShouldIncludeDelivery(state), selectShouldIncludeCollection(state)],
  };
}

/**
 * The parts about when and where, shared by the tests that repeat the journey itself.
 */
const trip: FieldId[] = ['dates_times', 'pickup_return_location', 'vehicle_filter'];

/**
 * How the result looks when none of these parts was taken over; commit is absent because the test
 * adds its own.
 */
const nothing = {
  branches: [undefined, undefined],
  hasTimes: false,
  classes: [],
  classCode: null,
  contract: '',
  stops: [false, false],
};

test('a business trip is repeated, and what the next one leaves out is forgotten', async () => {
  const company: FieldId[] = ['corporate_account', 'additional_information', 'billing_number', 'delivery'];
  const driver_info = { first_name: 'Ann', last_name: 'Lee' };
  // Stops list delivery before collection, and only delivery was chosen, hence true and false.
  expect(await repeat('70024', [...trip, 'vehicle_class', 'contact_details', ...company])).toEqual({
    branches: ['1002', '1002'],
    hasTimes: true,
    classes: ['Economy'],
    classCode: 'ECAR',
    contract: 'CORP1',
    commit: {
      driver_info,
      billing_account: expect.stringMatching(/0200$/),
      billing_account_type: 'EXISTING',
      additional_information: [expect.objectContaining({ value: 'Sales' })],
    },
    stops: [true, false],
  });
  // Runs in the same test without a reset between, so a branch, class or contract left over from
  // the first booking would show up here.
  expect(await repeat('70001', ['contact_details'])).toEqual({ ...nothing, commit: { driver_info } });
});

test.each<[string, FieldId[], string]>([
  ['what was refused alone stays behind', ['corporate_account'], ''],
  ['so does the item that brought its field along', ['corporate_account', 'billing_number'], 'CORP1'],
  ['beside others nobody knows what to blame', ['corporate_account', 'dates_times'], 'CORP1'],
])('%s', async (_, chosen, contract) => {
  // The contract tells the cases apart: it is empty when the account was the only choice, and
  // stays CORP1 when a billing number or the times were chosen with it.
  const made = await repeat('70024', chosen, { isRefused: true });
  expect(made).toMatchObject({ contract, commit: {} });
});

test('an account that can not be loaded is left out', async () => {
  // Planned before repeat, which makes the requests. The test also needs takeOver to resolve
  // despite the failure, as repeat awaits it.
  await sandbox.plan({ method: 'GET', path: 'contract/details/CORP1', drop: true });
  expect(await repeat('70024', ['corporate_account'])).toMatchObject({ contract: '' });
});

test('a car that was returned elsewhere is so again', async () => {
  const elsewhere = { pickup_location: { id: '1002' }, return_location: { id: '1001' } };
  // Holds just the initiate request, which is why the cast is needed; through the changes it takes
  // the place of the session that was really started.
  const started = { tovo: { reservation: { initiate_request: elsewhere } } } as NuviSession;
  expect(await repeat('70001', trip, { started })).toMatchObject({ branches: ['1002', '1001'] });
  // Two different branch ids must also set the trip type, not only fill in the branches.
  expect(selectReservationTripType(globalState())).toBe(TripTypesList.ONE_WAY);
});
