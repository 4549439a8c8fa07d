import { cleanNonSessionReservationState } from '@/client-library/actions/clean';
import { deleteNuviState, setNuviState } from '@/client-library/actions/nuvi-state';
import { selectCarClass, upgradeCarClass as upgrade } from '@/client-library/actions/reservations/car-class';
import { commitState } from '@/client-library/actions/reservations/commit';
import { extrasState, extrasUpdate } from '@/client-library/actions/reservations/extras';
import { hydrateUiReservationsState } from '@/client-library/actions/reservations/hydration';
import { initiate, initiateState } from '@/client-library/actions/reservations/initiate';
import { modifyAbort as abort, modifyStart as start } from '@/client-library/actions/reservations/modify';
import type {
  CarClassSelection,
  ContractAnswer,
  ExchangeType,
  ExtraSelection,
  RentalLocation,
  SessionAnswer,
  TravelPurpose,
  WholeSessionAnswer,
} from '@/client-library/records';
import { isSuccess } from '@/client-library/request/is-success';
import type { CleanFlags } from '@/client-library/store/actions';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import type { DateInput } from '@/foundation/dates';
import { formatDateString } from '@/foundation/dates';
import type { BillingTypeValue } from '@/state/constants/payment';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectCidAuthPin } from '@/state/selectors/commit-state';
import {
  selectDriverProfileInfo,
  selectMembersAgeEntry,
  selectModifyReservation,
} from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { clearDeliveryCollection } from '@/state/slices/booking';
import type { AppAnswer, CallOptions } from '../request';
import { performAppRequest } from '../request';
import { keepUnchangedTerms } from './terms';
import { bookedBranchIds, leaveStopsOfOtherBranches } from './logistics';

// What the booking starts from

/** Takes a date or its text. */
export const setReservationDate = (date: DateInput, exchangeType: ExchangeType): void =>
  globalDispatch(
    initiateState.set('date', { timestamp: formatDateString(date, 'YYYY-MM-DD'), exchangeType }),
  );
/** "HH:mm" */
export const setReservationTimeString = (timestamp: string, exchangeType: ExchangeType): void =>
  globalDispatch(initiateState.set('time', { timestamp, exchangeType }));
export const setReservationTime = (time: DateInput, side: ExchangeType): void =>
  setReservationTimeString(formatDateString(time, 'HH:mm'), side);
/** Both sides without one. */
export const clearReservationDateAndTime = (exchangeType?: ExchangeType): void =>
  globalDispatch(initiateState.unset('timestamp', { exchangeType }));
export const clearReservationDate = (exchangeType?: ExchangeType): void =>
  globalDispatch(initiateState.unset('date', { exchangeType }));
export const clearReservationTime = (exchangeType?: ExchangeType): void =>
  globalDispatch(initiateState.unset('time', { exchangeType }));
/** Takes what a filter says of one side. What it leaves open is open in the booking too. */
export function replaceReservationTimes(
  side: ExchangeType,
  { date, time }: { date?: string; time?: string },
): void {
  if (!date && !time) return clearReservationDateAndTime(side);
  if (date) setReservationDate(date, side);
  else clearReservationDate(side);
  if (time) setReservationTimeString(time, side);
  else clearReservationTime(side);
}
/** The branch is set once its hours or ages are loaded: wait for it. Both sides without one. */
export const setReservationInitiateLocation = async (
  location: RentalLocation,
  exchangeType?: ExchangeType,
): Promise<void> => void (await globalDispatch(initiateState.set('location', { location, exchangeType })));
export const clearReservationPickupLocation = (): void =>
  globalDispatch(initiateState.unset('location', { exchangeType: 'pickup' }));
export const clearReservationReturnLocation = (): void =>
  globalDispatch(initiateState.unset('location', { exchangeType: 'return' }));
export const setResInitiateContractNumber = (contract_number: string): void =>
  globalDispatch(initiateState.set('contract', { contract_number }));
export const setResInitialCoupon = (code: string): void =>
  globalDispatch(initiateState.set('coupon', { code, index: 0 }));
/** It replaces the answer with the same id. */
export const setResAdditionalInfo = (additional_information: ContractAnswer): void =>
  globalDispatch(initiateState.set('additional_information', { additional_information }));
export const clearResAdditionalInfo = (): void =>
  globalDispatch(initiateState.unset('additional_information'));
export const setRenterAge = (renter_age: number | string): void =>
  globalDispatch(initiateState.set('renter_age', { renter_age }));
export const setTravelPurpose = (travel_purpose: TravelPurpose): void =>
  globalDispatch(initiateState.set('travel_purpose', { travel_purpose }));
export const clearTravelPurpose = (): void => globalDispatch(initiateState.unset('travel_purpose'));

// Who drives, with which flight, and how it is paid

export const setDriverFirstName = (first_name: string): void =>
  globalDispatch(commitState.set('first_name', { first_name }));
export const clearDriverFirstName = (): void => globalDispatch(commitState.unset('first_name'));
export const setDriverLastName = (last_name: string): void =>
  globalDispatch(commitState.set('last_name', { last_name }));
export const clearDriverLastName = (): void => globalDispatch(commitState.unset('last_name'));
export const setDriverEmail = (email_address: string): void =>
  globalDispatch(commitState.set('email_address', { email_address }));
export const clearDriverEmail = (): void => globalDispatch(commitState.unset('email_address'));
export const setDriverPhone = (phone_number: string): void =>
  globalDispatch(commitState.set('phone', { phone: { phone_number } }));
export const commitDriverPhoneInformation = (
  phone_number: string,
  country_code?: string,
  phone_type?: string,
): void => globalDispatch(commitState.set('phone', { phone: { phone_number, country_code, phone_type } }));
export const clearDriverPhone = (): void => globalDispatch(commitState.unset('phone'));
export const setFlightInfoCode = (code: string): void => globalDispatch(commitState.set('code', { code }));
export const clearFlightInfoCode = (): void => globalDispatch(commitState.unset('code'));
/** Null for a renter who comes without a flight. */
export const setFlightInfoNumber = (flight_number: string | null): void =>
  globalDispatch(commitState.set('flight_number', { flight_number }));
export const clearFlightInfoNumber = (): void => globalDispatch(commitState.unset('flight_number'));
export const setPaymentIds = (ids: string | string[]): void =>
  globalDispatch(commitState.set('payment_ids', { payment_ids: ids }));
export const clearPaymentIds = (): void => globalDispatch(commitState.unset('payment_ids'));
export const setBillingAccount = (billing_account: string): void =>
  globalDispatch(commitState.set('billing_account', { billing_account }));
export const unsetBillingAccount = (): void => globalDispatch(commitState.unset('billing_account'));
export const setBillingAccountType = (billing_account_type: keyof typeof BillingTypeValue): void =>
  globalDispatch(commitState.set('billing_account_type', { billing_account_type }));
export const unsetBillingAccountType = (): void => globalDispatch(commitState.unset('billing_account_type'));

// Extras, and what is forgotten

export const updateExtras = ({ quantity, ...extra }: ExtraSelection): void =>
  globalDispatch(extrasState.set('extra', { extra, quantity }));
export const removeExtras = (code: string): void => globalDispatch(extrasState.unset('extra', { code }));
export const clearExtras = (): void => globalDispatch(extrasState.unset());
export const discardNonSessionResState = (): void => void globalDispatch(cleanNonSessionReservationState());
export const clearCoupon = (): void => void globalDispatch(deleteNuviState(key('nuvi.tovo.coupon.details')));
export const clearAccountNumber = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.tovo.contract.details')));
export const discardOneClick = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.session.tovo.oneclick')));
/** Without a network the server keeps a change that was given up. The search of the next booking then ends it. */
export const forgetChange = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.session.tovo.reservation.modify')));
export const clearCurrentTrips = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.current')));
export const clearUpcomingTrips = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.upcoming')));
/** For after a change of them: lists show what they know until the server has answered again. */
export function forgetBookedTrips(): void {
  clearUpcomingTrips();
  clearRetrievedTrips();
}
export const clearRetrievedTrips = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.retrieve.upcoming')));
export const clearUpcomingReservation = (): void =>
  void globalDispatch(setNuviState<object>(key('nuvi.session.prax.reservation'), {}));

// Calls to the server

interface InitiateOptions<Silent extends boolean = boolean> {
  /** Laid over what the user filled in. */
  payload?: object;
  /** A new booking: after a success only what it starts from is kept. */
  fullyReset?: boolean;
  /** Exceptions from that. */
  resetOpts?: CleanFlags;
  silent?: Silent;
}

/** Starts a booking, or prices it anew: with the PIN of its account, and for members with their points and their own age. */
export async function initiateReservation<Silent extends boolean = false>(
  { payload, fullyReset = false, resetOpts, silent }: InitiateOptions<Silent>,
  options?: CallOptions,
): Promise<AppAnswer<SessionAnswer, Silent>> {
  const flags: CleanFlags = {
    cleanCarClassState: fullyReset,
    cleanCommitState: fullyReset,
    cleanExtrasState: fullyReset,
    cleanTovoReservationState: fullyReset,
    cleanVehicleFilters: fullyReset,
    cleanInitiateState: false,
    ...resetOpts,
  };
  const headers = fullyReset ? { SOFRESH: 'SOCLEAN' } : undefined;
  const before = bookedBranchIds();
  const membersAge = selectMembersAgeEntry(globalState());
  if (membersAge !== undefined) setRenterAge(membersAge);
  const body = {
    auth_pin: selectCidAuthPin(globalState()),
    show_redemption_rate_to_client: tovoLoginStatus(globalState()),
    ...payload,
  };
  const result = await performAppRequest(
    'changes booking',
    opts => initiate(flags, { params: { policiesFormattedText: true }, payload: body }, { ...opts, headers }),
    { ...options, silent },
  );
  if (isSuccess(result)) {
    // Another branch may bring no cars, or not to that address.
    if (fullyReset) clearDeliveryCollection();
    else leaveStopsOfOtherBranches(before);
  }
  return result;
}

/** Sends the chosen extras. Cancel its key before sending them again. */
export const updateReservation = (options?: CallOptions): Promise<AppAnswer<SessionAnswer>> =>
  performAppRequest('changes booking', extrasUpdate, {
    ...options,
    cancelServiceKey: CancelServicesKey.updateReservation,
  });

export const setCarClass = <Silent extends boolean = false>(
  carClass: CarClassSelection,
  silent?: Silent,
  options?: CallOptions,
): Promise<AppAnswer<SessionAnswer, Silent>> =>
  performAppRequest('changes booking', opts => selectCarClass(carClass, {}, opts), { ...options, silent });

export const upgradeCarClass = <Silent extends boolean = false>(
  code: string,
  silent?: Silent,
  options?: CallOptions,
): Promise<AppAnswer<WholeSessionAnswer, Silent>> =>
  performAppRequest('changes booking', opts => upgrade(code, {}, opts), { ...options, silent });

/** Opens a change of the booking in the session. */
export async function modifyStart(options?: CallOptions): Promise<AppAnswer<SessionAnswer>> {
  const answer = await performAppRequest('changes booking', opts => start({}, opts), options);
  keepUnchangedTerms();
  return answer;
}

/** A reload of the page forgets what a change of the booking was filled in with. The server still has it open. */
export function resumeModification(): void {
  const state = globalState();
  if (!selectModifyReservation(state) || selectDriverProfileInfo(state).last_name) return;
  void globalDispatch(hydrateUiReservationsState({ initiateFromTovo: true }));
}

export async function modifyAbort(options?: CallOptions): Promise<void> {
  await performAppRequest('changes booking', opts => abort({}, opts), options);
}
