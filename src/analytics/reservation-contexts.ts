/*
 * Turns the store state into flat records of analytics facts about a booking, a rental or its
 * cancellation. Most builders start from one shared step, which reads the booking, the ticket and
 * the check-in, merges their trip facts and returns the context along with the records it used.
 * The builders for single pages spread that context first and their own facts after it, so a later
 * key replaces an earlier one and the order of the spreads matters. The details of a rental
 * agreement are built separately, from the active rental. The state is only read, and facts that
 * are not known mostly stay as undefined values.
 */
import type { State } from '@/client-library';
import type {
  Branch,
  ClockText,
  ContractDetails,
  Profile,
  ResInitiateRecord,
} from '@/client-library/records';
import {
  AirlineCode,
  BookingCountryCodes,
  ContractType,
  VehicleClassStatus,
} from '@/state/constants/booking';
import { AvailableCurrencies } from '@/state/constants/payment';
import { selectActiveRental } from '@/state/selectors/active-rental';
import {
  selectDeliveryCollectionInfo,
  selectIsModifyReturn,
  selectIsSoldOutArea,
  selectReservationAnalyticsPaymentMethod,
} from '@/state/selectors/app-ui';
import { selectCheckInRentalData } from '@/state/selectors/check-in-session';
import { selectCommitState, selectIsOneWayUnavailable } from '@/state/selectors/commit-state';
import { selectFilteredVehicleList } from '@/state/selectors/content';
import { selectInitiateReservation, selectModifyReservation } from '@/state/selectors/initiate';
import {
  selectRentalTicketInfo,
  selectRentalTicketRates,
  selectSessionProfile,
  selectSessionRental,
} from '@/state/selectors/profile-session';
import {
  selectIsCarClassUpgraded,
  selectIsSessionModify,
  selectUpgradeCarClassDetails,
} from '@/state/selectors/reservation-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip } from '@/state/selectors/trips';
import { bookingNumbers } from './booking-numbers';
import {
  ChargeType,
  ContractTypes,
  PrepayPaymentMethodAdded,
  ReservationTypes,
  UserContext,
} from './context-keys';
import {
  calculateLeadTime,
  calculateRentalDurationInDays,
  getAnalyticDataForCurrencies,
  getGlobalState,
  getPriceSummary,
  getReservationTaxes,
  getReservationTotalWithoutTaxes,
  hasFreeUpgrade,
  isObjectEmpty,
} from './helpers';
import { CancellationContext, CarContext, ReservationContext } from './key-tables';
import type { AnalyticsContext, AnalyticsParams } from './types';

/** A trip that tells its times and branches where neither a booking nor a ticket does. */
interface TripInfo {
  pickup_time?: ClockText;
  return_time?: ClockText;
  pickup_location?: TripBranch;
  return_location?: TripBranch;
  one_way_rental?: boolean;
}

type TripBranch = Partial<Pick<Branch, 'address' | 'id' | 'location_type'>>;

/**
 * The records travel with the context so that the builders for single pages can add their facts
 * without selecting them from the state again.
 */
export interface ReservationAnalyticsInfo {
  context: AnalyticsContext;
  reservation: ReservationSession;
  initiate: ResInitiateRecord;
  profile: Profile | undefined;
  commitState: ReturnType<typeof selectCommitState>;
}

interface Source {
  /** The present state when absent. */
  globalState?: State;
  /**
   * Just isModify is read from these here. It may be a boolean or a text, and a missing value
   * leaves the decision to the state.
   */
  params?: AnalyticsParams;
}

/** What all hits about a booking tell, with the records that it was read from. */
export function getReservationInfo({
  globalState: state = getGlobalState(),
  params,
  shouldGetFromReservation = false,
  reservationInfo,
}: Source & {
  /** Reads times and branches from the booking on the server, not from the one that is being filled in. */
  shouldGetFromReservation?: boolean;
  /**
   * Stands last in the order of sources, so it fills in what the booking and the ticket leave open
   * and never overrules them.
   */
  reservationInfo?: TripInfo;
} = {}): ReservationAnalyticsInfo {
  const reservation = selectReservationSession(state);
  const initiate = selectInitiateReservation(state);
  const rentalTicket = selectRentalTicketInfo(state);
  // A check-in matters twice: it stands in for a missing ticket as a source of the trip, and its
  // presence holds back the confirmation number.
  const checkInTicket = selectCheckInRentalData(state);
  // The order is the precedence. With a pickup on the 12th in the booking and on the 9th on the
  // ticket, the 12th is told; a return branch that only the ticket knows still comes through.
  const trip = mergeTrips([
    shouldGetFromReservation ? tripOf(reservation) : initiate,
    rentalTicket ?? checkInTicket,
    reservationInfo,
  ]);
  // The type for a change has to be spread last, because the trip facts set the type for an
  // original booking. It is also told when the trip facts are empty. Where the condition is false,
  // the spread adds nothing.
  return {
    context: {
      ...bookingNumbers({ confirmationNumber: checkInTicket ? undefined : rentalTicket?.ticket_number }),
      [ReservationContext.locationType]: trip.pickup_location?.location_type?.toLowerCase(),
      ...getDealsContext({ globalState: state }),
      ...getTripContext(state, trip, reservation),
      ...(isModifying(state, params) && { [ReservationContext.type]: ReservationTypes.MODIFY }),
    },
    reservation,
    initiate,
    profile: selectSessionProfile(state),
    commitState: selectCommitState(state),
  };
}

export const getReservationContext = ({ globalState, params }: Source = {}): AnalyticsContext =>
  getReservationInfo({ globalState, params }).context;

/** The length changes with the return. */
export function getReservationContextForModifyReturn(source: Source = {}): AnalyticsContext {
  // Copies everything but the length into a new record, so the context that was read stays as it
  // was.
  const { [ReservationContext.lengthRental]: _, ...context } = getReservationContext(source);
  return context;
}

/**
 * The present state is used, so a booking or ticket in it goes before the given trip.
 */
export const getReservationContextByTrip = (trip: TripInfo): AnalyticsContext =>
  getReservationInfo({ reservationInfo: trip }).context;

/** The coupons of the booking that is being filled in. */
export function getDealsContext({ globalState: state = getGlobalState() }: Source = {}): AnalyticsContext {
  // Empty entries alone count as no coupons and give no keys. As soon as one code is filled, all
  // entries are joined, so ['', 'SAVE'] becomes ',SAVE'.
  const codes = selectInitiateReservation(state).coupons ?? [];
  if (!codes.some(Boolean)) return {};
  return { [ReservationContext.coupons]: codes.join(), [ReservationContext.couponUsed]: true };
}

/** What a changed return costs more or less. Adds to the given context and returns it. */
export function getReservationContextForModify({
  globalState: state = getGlobalState(),
  context = {},
}: Source & { context?: AnalyticsContext } = {}): AnalyticsContext {
  const { revenue_change, rental_duration_shortened: isShorter } = selectSessionRental(state);
  // A missing change becomes NaN and an unchanged price 0. Both are falsy, so the next line
  // returns the context untouched.
  const amount = Math.abs(Number(revenue_change));
  if (!amount) return context;
  // The direction comes from the flag for a shorter rental and not from the sign of the amount,
  // which is already gone. A change of -25.5 with the flag set is stored as 25.5 under the
  // negative key.
  context[isShorter ? ReservationContext.modifyNegative : ReservationContext.modifyPositive] = amount;
  context[ReservationContext.type] = ReservationTypes.MODIFY;
  return context;
}

export function getReservationContextForConfirmation({
  globalState: state = getGlobalState(),
  params,
}: Source = {}): AnalyticsContext {
  const info = getReservationInfo({ globalState: state, params });
  const { reservation, profile, commitState } = info;
  const { confirmationNumber, coupons, currencies, redemptionDayCount } = reservation;
  // The booking's numbers are spread after the shared context, so they go before a ticket's
  // number. Redemption is told as a yes or no beside the count of days, because a count of 0 is
  // still sent while a false is not. For the e-mail consent the answer given while booking goes
  // first, and a refusal counts as an answer: the profile is asked only when that answer is null
  // or undefined.
  const context: AnalyticsContext = {
    ...info.context,
    ...getPaymentContext(state, reservation),
    ...getPriceContext(reservation),
    ...getDeliveryContext(state),
    ...bookingNumbers({
      confirmationNumber,
      purchaseID: confirmationNumber,
      rentalAgreement: reservation.ticketNumber,
    }),
    ...(coupons.length > 0 && { [ReservationContext.couponUsed]: true }),
    [ReservationContext.purchase]: Boolean(confirmationNumber),
    [ReservationContext.extrasDaysBooked]: reservation.carClassDetails?.rental_duration,
    [ReservationContext.reservationUpgraded]: hasFreeUpgrade(coupons) || selectIsCarClassUpgraded(state),
    [ReservationContext.redemption]: Number(redemptionDayCount) > 0,
    [ReservationContext.daysRedeemed]: redemptionDayCount,
    [ReservationContext.flightAdded]: isFlight(reservation.airlineInfo?.code),
    [ReservationContext.currencyUSD]: getAnalyticDataForCurrencies(currencies, AvailableCurrencies.USD),
    [ReservationContext.currencyEUR]: getAnalyticDataForCurrencies(currencies, AvailableCurrencies.EUR),
    [ReservationContext.currencyGBP]: getAnalyticDataForCurrencies(currencies, AvailableCurrencies.GBP),
    [UserContext.emailOptIn]:
      commitState?.driver_info?.request_email_promotions ??
      profile?.preference?.email_preference?.special_offers,
  };
  // Only the parameter counts here; a change that is known from the state alone sets the type in
  // the shared context but adds no price difference. The context was created above, so writing
  // into it touches nobody else's object.
  return isSet(params?.isModify) ? getReservationContextForModify({ globalState: state, context }) : context;
}

export function getReservationContextForCancel({
  globalState: state = getGlobalState(),
}: Source = {}): AnalyticsContext {
  // Times and branches come from the booking itself, because another booking may be half filled in
  // at the same moment and would otherwise lend its dates to the cancelled one.
  const { context, reservation } = getReservationInfo({ globalState: state, shouldGetFromReservation: true });
  const { carClassDetails, chargeType, confirmationNumber, prepaySelected } = reservation;
  // The lost amount belongs to the rate the booking was made at. With PAYLATER at 120.00 and
  // PREPAY at 110.00, a PREPAY booking takes 110.00. Without a matching rate the revenue stays
  // undefined.
  const rate = carClassDetails?.vehicle_rates?.find(({ charge_type }) => charge_type === chargeType);
  // Chosen by the prepay flag and not by the charge type, so the two can point in different
  // directions.
  const revenueKey = prepaySelected
    ? CancellationContext.canceledPrepaidRevenue
    : CancellationContext.canceledRevenue;
  // The number and the type come after the shared context to replace the ticket's number and the
  // type for an original or changed booking.
  return {
    ...context,
    ...bookingNumbers({ confirmationNumber }),
    [ReservationContext.type]: ReservationTypes.CANCEL,
    [revenueKey]: rate?.price_summary && getReservationTotalWithoutTaxes(rate.price_summary),
  };
}

export function getReservationContextForReview({
  globalState: state = getGlobalState(),
  params,
}: Source = {}): AnalyticsContext {
  const { context, reservation, commitState } = getReservationInfo({ globalState: state, params });
  // Any given parameter, 'false' included, overrules the session; only null or undefined lets the
  // session decide. The type in the shared context follows another rule, where a 'false' does not
  // silence the session.
  const isModify = params?.isModify == null ? selectIsSessionModify(state) : isSet(params.isModify);
  const rates = reservation.carClassDetails?.vehicle_rates ?? [];
  // Consent is left undefined during a change, so its key is not sent, whereas the text consent is
  // told as 'no' when it was not given. An upgrade counts as shown only if the booking allows one
  // and at least one class is on offer.
  return {
    ...context,
    [UserContext.textOptIn]: commitState?.auto_comms_consent_opt_in ? 'yes' : 'no',
    [ReservationContext.consentEligible]: isModify ? undefined : 'yes',
    [ReservationContext.payLaterSwitch]: rates.some(({ charge_type }) => charge_type === ChargeType.paylater),
    [ReservationContext.reviewUpgradeSelected]: selectIsCarClassUpgraded(state),
    [ReservationContext.upgradeShown]:
      reservation.isUpgradePossible && selectUpgradeCarClassDetails(state).length > 0,
  };
}

export function getReservationContextForVehicleClass({
  globalState: state = getGlobalState(),
  params,
}: Source = {}): AnalyticsContext {
  const { context, reservation } = getReservationInfo({ globalState: state, params });
  const { carClasses, redemptionDayCount } = reservation;
  const filtered = selectFilteredVehicleList(state);
  // An empty filtered list falls back to all classes of the booking, so the number told is 0 only
  // when none of those can be had either.
  const shown = filtered.length > 0 ? filtered : carClasses;
  // Read from the first class of the whole list, whatever the filter shows, so a filter does not
  // change the currency.
  const currencyCode = carClasses[0]?.charges?.PAYLATER?.total_price_payment?.code;
  // Sold-out classes are left out of the count: two open and one sold out give 2. The currency is
  // spread only when it is known, since an undefined value would wipe out the one from the shared
  // context.
  return {
    ...context,
    [ReservationContext.paymentMethod]: redemptionDayCount ? ChargeType.redemption : ChargeType.paylater,
    [CarContext.displayLength]: shown.filter(({ status }) => status !== VehicleClassStatus.SOLD_OUT).length,
    [CarContext.onRequest]: true,
    [CarContext.selectVehicle]: true,
    ...(currencyCode && { [ReservationContext.currencyCode]: currencyCode }),
  };
}

/** For the rental agreement with this number. */
export function getContextForRentalDetails(
  tripIdentifier: string,
  /** It is read as one that was looked up. */
  isLookedUp = false,
  state: State = getGlobalState(),
): AnalyticsContext {
  const rental = selectActiveRental(tripIdentifier, isLookedUp)(state);
  const { pickupTime, returnTime } = rental;
  // The facts that only a ticket has, such as contract, one way and payment, are left out
  // altogether for a rental without one. Defaults would otherwise present it as a retail customer
  // who pays later.
  const ticket = rental.hasTicket ? selectRentalTicketInfo(state) : undefined;
  // Each calculated fact waits for the times it needs: the lead time for the pickup, the length
  // for both. Empty texts are turned into undefined so that they are not sent as values. The type
  // is fixed, as no change is considered here.
  return {
    ...bookingNumbers({ confirmationNumber: rental.ticketNumber }),
    [ReservationContext.checkoutDate]: String(returnTime) || undefined,
    ...(pickupTime && {
      [ReservationContext.checkinDate]: String(pickupTime),
      [ReservationContext.leadTime]: calculateLeadTime(pickupTime),
    }),
    ...(pickupTime &&
      returnTime && {
        [ReservationContext.lengthRental]: calculateRentalDurationInDays(pickupTime, returnTime),
      }),
    [ReservationContext.checkinStation]: rental.pickupLocation?.id,
    [ReservationContext.checkoutStation]: rental.returnLocationId || undefined,
    [ReservationContext.type]: ReservationTypes.ORIGINAL,
    ...(ticket && {
      [ReservationContext.oneway]: ticket.one_way_rental,
      ...getContractContext(ticket.contract_details),
      [ReservationContext.paymentType]: ticket.charge_type ?? ChargeType.paylater,
    }),
  };
}

/** The confirmation number of the next trip. */
export const getRentalAgreementFromRental = ({ globalState: state = getGlobalState() }: Source = {}):
  | string
  | undefined => selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip(state).confirmationNumber || undefined;

/** Parameters of a route arrive as texts. */
const isSet = (flag: unknown): boolean => flag === true || flag === 'true';

/**
 * One yes is enough. A parameter of 'false' therefore does not outweigh a state that says the
 * booking or its return is being changed.
 */
const isModifying = (state: State, params: AnalyticsParams | undefined): boolean =>
  isSet(params?.isModify) ||
  [selectModifyReservation, selectIsSessionModify, selectIsModifyReturn].some(select => select(state));

/**
 * Gives the booking from the session the field names of the other sources, so that the merge can
 * look up one name in all of them.
 */
const tripOf = (reservation: ReservationSession): TripInfo => ({
  pickup_time: reservation.pickUpTime,
  return_time: reservation.returnTime,
  pickup_location: reservation.locationDetails,
  return_location: reservation.returnLocationDetails,
  one_way_rental: reservation.oneWayRental,
});

/** Takes each fact from the first source that has it. */
function mergeTrips(sources: readonly (TripInfo | undefined)[]): TripInfo {
  // Asks for null or undefined and not for truth, so a false for one way in the booking beats a
  // true on the ticket. A branch is taken whole from one source; its id and its address are never
  // mixed from two.
  const first = <Name extends keyof TripInfo>(name: Name): TripInfo[Name] =>
    sources.find(source => source?.[name] != null)?.[name];
  return {
    pickup_time: first('pickup_time'),
    return_time: first('return_time'),
    pickup_location: first('pickup_location'),
    return_location: first('return_location'),
    one_way_rental: first('one_way_rental'),
  };
}

/** Nothing until both times are known. */
function getTripContext(state: State, trip: TripInfo, reservation: ReservationSession): AnalyticsContext {
  const { pickup_time: pickupTime, return_time: returnTime, pickup_location: pickupLocation } = trip;
  // Dates, stations, contract, type and payment all depend on this line. A caller that needs one
  // of them without the times has to add it itself, as the cancellation does with its type.
  if (!pickupTime || !returnTime) return {};

  // During a check-in the vehicle and its rates come from here, but only where the rental ticket
  // has none of its own.
  const checkInVehicle = selectCheckInRentalData(state)?.car_class_details;
  const ticketVehicle = selectRentalTicketInfo(state)?.car_class_details ?? checkInVehicle;
  const ticketRates = selectRentalTicketRates(state) ?? checkInVehicle?.vehicle_rates;
  const { carClassDetails, contractDetails } = reservation;
  // Only the first upgrade on offer is priced. With an empty list this is undefined, and the
  // amount below then stays undefined as well.
  const [upgrade] = selectUpgradeCarClassDetails(state);
  // A missing pickup branch gives an empty text for its station, a missing return branch gives
  // undefined. The dates change form from 2025-06-12T10:00 to 2025-06-12 10:00, while the
  // calculations get the unchanged times. Without a country on the pickup branch the booking
  // counts as one from the US. The vehicle of the booking goes before that of the ticket.
  return {
    [ReservationContext.checkinDate]: pickupTime.replace('T', ' '),
    [ReservationContext.checkinStation]: pickupLocation ? pickupLocation.id : '',
    [ReservationContext.checkoutDate]: returnTime.replace('T', ' '),
    [ReservationContext.checkoutStation]: trip.return_location?.id,
    ...getContractContext(contractDetails),
    [ReservationContext.leadTime]: calculateLeadTime(pickupTime),
    [ReservationContext.type]: ReservationTypes.ORIGINAL,
    [ReservationContext.lengthRental]: calculateRentalDurationInDays(pickupTime, returnTime, ticketRates),
    // As a text, because a false would not be sent.
    [ReservationContext.oneway]: trip.one_way_rental?.toString(),
    [ReservationContext.bookingCountryCode]: pickupLocation?.address?.country_code ?? BookingCountryCodes.US,
    [ReservationContext.paymentType]: getPaymentType(reservation),
    [CarContext.reservationSIPP]: carClassDetails?.code ?? ticketVehicle?.code,
    [ReservationContext.soldOutArea]: selectIsSoldOutArea(state),
    [ReservationContext.oneWayNotAvailable]: selectIsOneWayUnavailable(state),
    [ReservationContext.extrasAmountViewer]: getPriceSummary(upgrade)?.estimated_total_payment?.amount,
    [ReservationContext.currencyCode]: getPriceSummary(carClassDetails)?.estimated_total_payment?.code,
  };
}

function getContractContext(
  contract: Partial<Pick<ContractDetails, 'contract_number' | 'contract_type'>> | undefined,
): AnalyticsContext {
  // A contract is told under the key of its own type, and the other key gets the mark for no
  // contract. A corporate C1 gives C1 and NO_CID. Without a contract both keys get the mark and
  // the customer counts as retail.
  const numberOf = (type: ContractDetails['contract_type']) =>
    contract?.contract_type === type ? contract.contract_number : ContractTypes.NO_CID;
  return {
    [ReservationContext.corporateContract]: numberOf(ContractType.CORPORATE),
    [ReservationContext.promotionContract]: numberOf(ContractType.PROMOTION),
    [ReservationContext.customerType]: contract?.contract_type ?? ContractType.RETAIL,
  };
}

function getPaymentType({ redemptionDayCount, chargeType }: ReservationSession): string {
  // Redeemed days are asked first, so a prepaid booking with one redeemed day is a redemption. A
  // count of 0 goes on to the charge type, where PREPAY is told as PAYNOW and other types keep
  // their names.
  if (redemptionDayCount) return ChargeType.redemption;
  return chargeType === ChargeType.prepay ? ChargeType.paynow : chargeType;
}

function getPriceContext({ carClassDetails }: ReservationSession): AnalyticsContext {
  const summary = getPriceSummary(carClassDetails);
  // Without a price the keys are left out, so no revenue is worked out from missing amounts.
  if (!summary) return {};
  // Revenue and taxes are told apart: a total of 120.00 with 20.00 in taxes gives 100.00 and
  // 20.00.
  return {
    [ReservationContext.revenue]: getReservationTotalWithoutTaxes(summary),
    [ReservationContext.taxesAmount]: getReservationTaxes(summary),
    [ReservationContext.extrasAmount]: summary.estimated_total_extras_and_coverages_payment?.amount,
  };
}

function getPaymentContext(state: State, reservation: ReservationSession): AnalyticsContext {
  const { prepaySelected, redemptionDayCount, selectedPaymentMethod } = reservation;
  // The card is looked up only for a prepaid booking. A choice that is still in the state after a
  // switch to paying later then marks none of the three card keys.
  const card = prepaySelected ? selectReservationAnalyticsPaymentMethod(state) : undefined;
  // Paying later means neither prepaid nor redeemed, so a booking with redeemed days has this key
  // false even without a prepayment. Of the chosen payment method only its existence is told, not
  // its contents.
  return {
    [ReservationContext.prePay]: prepaySelected,
    [ReservationContext.prepayOneTime]: card === PrepayPaymentMethodAdded.ONE_TIME,
    [ReservationContext.prepayExistingOnProfile]: card === PrepayPaymentMethodAdded.EXISTING,
    [ReservationContext.prepayAddedToProfile]: card === PrepayPaymentMethodAdded.ADDED_TO_PROFILE,
    [ReservationContext.payLater]: !prepaySelected && !redemptionDayCount,
    [ReservationContext.paymentAdded]: Boolean(selectedPaymentMethod),
  };
}

function getDeliveryContext(state: State): AnalyticsContext {
  const chosen = selectDeliveryCollectionInfo(state);
  // When nothing was chosen, both keys are missing, which differs from a told 'false'.
  if (isObjectEmpty(chosen)) return {};
  // Both are made texts because a plain false would not be sent. A delivery without a collection
  // is told as 'true' and 'false', and a record with an empty address still counts as chosen.
  return {
    [ReservationContext.deliveryStatus]: String(Boolean(chosen.delivery)),
    [ReservationContext.collectionStatus]: String(Boolean(chosen.collection)),
  };
}

/** Two of the codes stand for no flight. */
const isFlight = (airlineCode: string | undefined): boolean =>
  Boolean(airlineCode) && airlineCode !== AirlineCode.NOT_LISTED && airlineCode !== AirlineCode.WALK_IN;
