/*
 * Clears the booking in progress and writes the chosen parts of an earlier booking into it, one
 * group of fields after another. Values come from two sessions: what the server made of the
 * repeat, and the earlier booking as it was, which fills the gaps for times, branches and vehicle
 * class. Driver, contract, billing account and answers are read from the server's session alone,
 * the vehicle filter from the earlier booking alone. The order counts: the filter needs the pickup
 * branch in the store, and the account's own fields come after the contract.
 */
import type { ContractAnswer, ExchangeType, NuviSession } from '@/client-library/records';
import type { WhileHere } from '@/hooks/useCallUnderLoader';
import { fetchBranchToBook } from '@/services/booking/branch-records';
import { commitAdditionalInfo } from '@/services/booking/commit-state-setters';
import * as booking from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import {
  composeVehicleClassFilter,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { fetchContractDetails, fetchVehiclesList } from '@/services/calls/booking';
import { defaultCatcher } from '@/services/errors';
import { TripTypesList } from '@/state/constants/action-keys';
import { Filters } from '@/state/constants/filters';
import { BillingTypeValue } from '@/state/constants/payment';
import { globalState } from '@/state/global-store';
import { getCarClassCategoriesWithCountry } from '@/state/selectors/content';
import { selectPickupCountry } from '@/state/selectors/initiate';
import * as slices from '@/state/slices/booking';
import type { FieldId } from './reusable-fields';

export interface TakeOver {
  /** What was chosen, without the box for everything. */
  chosen: readonly FieldId[];
  /** The booking that is repeated, as it was before anything was asked of the server. */
  booked: NuviSession;
  /** What the server has made of it. */
  started: NuviSession;
  /** The server has refused something: what was chosen alone is to blame, and stays behind. */
  isRefused: boolean;
}

const sides: readonly ExchangeType[] = ['pickup', 'return'];

/** Fills in a new booking with the chosen parts of an earlier one. */
export async function takeOver(from: TakeOver, whileHere: WhileHere): Promise<void> {
  // With `isRefused` set, the field that was chosen alone is left out: ['dates_times'] then takes
  // over nothing, while ['dates_times', 'vehicle_class'] still takes both.
  const takes = (id: FieldId) => from.chosen.includes(id) && !(from.isRefused && isToBlame(id, from.chosen));
  reservationClean();

  if (takes('dates_times')) takeOverTimes(from);
  // The filter is nested here because its classes depend on the pickup country; chosen without the
  // branches it is ignored.
  if (takes('pickup_return_location')) {
    await takeOverBranches(from, whileHere);
    if (takes('vehicle_filter')) await takeOverFilter(from.booked, whileHere);
  }
  if (takes('vehicle_class')) takeOverClass(from);
  if (takes('contact_details')) takeOverDriver(from.started);

  const hasAccount = takes('corporate_account');
  slices.setShouldIncludePromo(takes('promotion_code'));
  slices.setShouldIncludeCid(hasAccount);
  // Account and promotion code both arrive as the contract number of the server's reservation, so
  // either one leads to the same lookup.
  if (hasAccount || takes('promotion_code')) await takeOverContract(from.started, whileHere);
  // Billing number, delivery, collection and answers belong to the account, so a promotion code
  // alone ends here.
  if (!hasAccount) return;
  if (takes('billing_number')) takeOverBilling(from.started);
  slices.setShouldIncludeDelivery(takes('delivery'));
  slices.setShouldIncludeCollection(takes('collection'));
  if (takes('additional_information')) takeOverAnswers(from.started);
}

/** These are always chosen along with the field that they belong to. */
const subItems: readonly FieldId[] = [
  'vehicle_filter',
  'additional_information',
  'billing_number',
  'collection',
  'delivery',
];

/**
 * Since a sub-item comes with its parent, two entries mean that the sub-item was the one extra
 * wish. A refusal of ['corporate_account', 'billing_number'] drops only the billing number and
 * keeps the account, because the account would have to stand alone to be blamed. With three or
 * more entries nothing is blamed.
 */
const isToBlame = (id: FieldId, chosen: readonly FieldId[]): boolean =>
  chosen.length === (subItems.includes(id) ? 2 : 1);

/**
 * This reader and the two below give undefined when any part of the path is missing, so each
 * caller has to bring its own fallback.
 */
const bookedIn = ({ prax }: NuviSession) => prax?.reservation;
const requestIn = ({ tovo }: NuviSession) => tovo?.reservation?.initiate_request;
const preSelectedIn = ({ tovo }: NuviSession) => tovo?.reservation?.pre_selected?.reservation;

function takeOverTimes({ booked, started }: TakeOver): void {
  for (const side of sides) {
    // Each side is settled by itself. The server's time wins, a missing or empty one falls back to
    // the earlier booking, and a side with neither is skipped.
    const time = requestIn(started)?.[`${side}_time`] || bookedIn(booked)?.[`${side}_time`];
    if (!time) continue;
    booking.setReservationDate(time, side);
    booking.setReservationTime(time, side);
  }
}

async function takeOverBranches({ booked, started }: TakeOver, whileHere: WhileHere): Promise<void> {
  const idOf = (side: ExchangeType) =>
    requestIn(started)?.[`${side}_location`]?.id ?? bookedIn(booked)?.[`${side}_location`]?.id ?? '';
  const pickupId = idOf('pickup');
  const returnId = idOf('return');
  // A trip needs both ends, so when one id is unknown neither branch is written.
  if (!pickupId || !returnId) return;
  const country = bookedIn(booked)?.pickup_location?.address?.country_code;
  // Nothing is written until both branches have arrived, and one failed fetch rejects the pair, so
  // no trip is left with one new end. Equal ids are fetched once; the second slot then stays
  // undefined and marks a round trip.
  const [pickup, elsewhere] = await whileHere(
    Promise.all([
      fetchBranchToBook(pickupId, country),
      returnId === pickupId ? undefined : fetchBranchToBook(returnId),
    ]),
  );
  // Both at once, so that the trip doesn't count as one-way in between.
  if (!elsewhere) return whileHere(booking.setReservationInitiateLocation(pickup.location));

  // The branches differ from here on, so the trip is marked as one-way before the two sides are
  // set one by one.
  slices.setReservationTripType(TripTypesList.ONE_WAY);
  await whileHere(booking.setReservationInitiateLocation(pickup.location, 'pickup'));
  await whileHere(booking.setReservationInitiateLocation(elsewhere.location, 'return'));
}

/**
 * Has to run after takeOverBranches: the country is selected from the store, not from the earlier
 * booking.
 */
async function takeOverFilter(booked: NuviSession, whileHere: WhileHere): Promise<void> {
  const category = bookedIn(booked)?.car_class_details?.sub_category?.name;
  if (!category) return;
  // Nothing can be chosen from an empty list.
  const country = selectPickupCountry(globalState());
  const selectClasses = getCarClassCategoriesWithCountry(country);
  if (selectClasses(globalState()).length === 0) {
    await whileHere(fetchVehiclesList(country).catch(defaultCatcher('fetch the classes of a country')));
  }
  // The state is read anew, because the snapshot checked above was taken before the fetch and
  // can't hold a list that has just arrived.
  composeVehicleClassFilter(Filters.ldtVehicleFilter, selectClasses(globalState()));
  setActiveVehicleClassFilters(Filters.ldtVehicleFilter, [category]);
  slices.setShouldIncludeVehicleFilters(true);
}

function takeOverClass({ booked, started }: TakeOver): void {
  // The class in the server's session goes first. Without a code in either session the flag stays
  // untouched.
  const code = bookedIn(started)?.car_class_details?.code || bookedIn(booked)?.car_class_details?.code;
  if (!code) return;
  slices.setShouldIncludeVehicleClass(true);
  slices.setCarClassCode(code);
}

function takeOverDriver(started: NuviSession): void {
  // The driver is taken as one block from the first place that has it; names from the two places
  // are never mixed.
  const { first_name, last_name } =
    preSelectedIn(started)?.driver_info ?? bookedIn(started)?.driver_info ?? {};
  // An empty first name says that the server keeps the driver to itself.
  if (!(first_name ?? last_name)) return;
  // A first name that is missing, not empty, lets `??` look at the last name, so a last name alone
  // gets this far. Only names with text are written.
  if (first_name) booking.setDriverFirstName(first_name);
  if (last_name) booking.setDriverLastName(last_name);
  slices.setShouldIncludeContactDetails(true);
}

async function takeOverContract(started: NuviSession, whileHere: WhileHere): Promise<void> {
  const number = bookedIn(started)?.contract_details?.contract_number;
  // Takes back the flag that takeOver has just set, as there is no contract to include.
  if (!number) return slices.setShouldIncludeCid(false);
  booking.setResInitiateContractNumber(number);
  booking.setResInitialCoupon(number);
  await whileHere(
    fetchContractDetails(number).catch((failure: unknown) => {
      // The steps below undo the two writes made before the lookup, so that a contract that
      // couldn't be looked up doesn't stay on the booking.
      defaultCatcher('fetch the contract of an earlier booking')(failure);
      booking.setResInitiateContractNumber('');
      booking.setResInitialCoupon('');
      booking.clearAccountNumber();
      slices.setShouldIncludeCid(false);
    }),
  );
}

function takeOverBilling(started: NuviSession): void {
  const { billing_account_number: number, billing_account_type: type } =
    preSelectedIn(started)?.billing_account ?? bookedIn(started)?.billing_account ?? {};
  if (!number) return;
  slices.setShouldIncludeBillingNumber(true);
  booking.setBillingAccount(number);
  // Only a missing type becomes EXISTING; a type that came along is kept.
  booking.setBillingAccountType(type ?? BillingTypeValue.EXISTING);
}

function takeOverAnswers(started: NuviSession): void {
  const answers: ContractAnswer[] | undefined =
    preSelectedIn(started)?.additional_information ?? bookedIn(started)?.additional_information;
  // Only a missing list ends here. An empty one passes, stores nothing and still sets the flag.
  if (!answers) return;
  for (const answer of answers) {
    booking.setResAdditionalInfo(answer);
    commitAdditionalInfo(answer);
  }
  slices.setShouldIncludeAdditionalInfo(true);
}
