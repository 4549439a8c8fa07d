/*
 * Builds the actions that record a booking's choices in the app's part of the state, together with
 * the reducers that carry them out. Nearly all of them hand one path to a helper, so the path
 * alone decides what is replaced. The slices share one state tree and some paths lie inside
 * others, which means that a write to a parent also replaces what another action stored below it.
 * At the end, forgetBooking cuts across the slices: it puts whole branches back to their initial
 * values and then restores the few flags that must survive.
 */
import type { State } from '@/client-library';
import type { ContractDetails } from '@/client-library/records';
import type { DateTimeField, DeliveryCollectionEntry } from '../app-ui-state';
import { createSlice, remove, set, setTo, write } from '../create-slice';
import { initialAppState } from '../initial-app-state';
import { key } from '../selecting';

/** The choices and flags of a booking that the server does not know. */
const reservation = createSlice({
  setSelectedDateTimeOption: set<DateTimeField | null>(key('app.reservation.selectedDateTimeOption')),
  setPreviousSelectedLocation: set(key('app.reservation.previousSelectedLocation')),
  clearPreviousSelectedLocation: setTo(key('app.reservation.previousSelectedLocation'), ''),
  setIsAfterHoursReturn: set(key('app.reservation.isAfterHoursReturn')),
  setCidAuthPin: set(key('app.reservation.cidAuthPin')),
  unsetCidAuthPin: remove(key('app.reservation.cidAuthPin')),
  setReservationTripType: set(key('app.reservation.selectedTripType')),
  setReservationPrepayAnalyticsPaymentMethod: set(key('app.reservation.prepayAnalyticsPaymentMethod')),
  setIsEligibleForAppRating: set(key('app.reservation.isEligibleForAppRating')),
  setIsOneWayUnavailable: set(key('app.reservation.isOneWayUnavailable')),
  setReservationPaymentInstrumentId: set(key('app.reservation.selectedPaymentInstrumentId')),
  setPrepayErrorMessage: set(key('app.reservation.prepayErrorMessage')),
  unsetPrepayErrorMessage: remove(key('app.reservation.prepayErrorMessage')),
  setPrepayTermsAccepted: set(key('app.reservation.prepayTermsAccepted')),
  setIsFromAnotherRes: set(key('app.reservation.isFromAnotherRes')),
  setShouldIncludeVehicleClass: set(key('app.reservation.shouldIncludeVehicleClass')),
  setShouldIncludeVehicleFilters: set(key('app.reservation.shouldIncludeVehicleFilters')),
  setShouldIncludePromo: set(key('app.reservation.shouldIncludePromo')),
  setShouldIncludeCid: set(key('app.reservation.shouldIncludeCid')),
  setShouldIncludeBillingNumber: set(key('app.reservation.shouldIncludeBillingNumber')),
  setShouldIncludeDelivery: set(key('app.reservation.shouldIncludeDelivery')),
  setShouldIncludeCollection: set(key('app.reservation.shouldIncludeCollection')),
  setShouldIncludeAdditionalInfo: set(key('app.reservation.shouldIncludeAdditionalInfo')),
  setShouldIncludeContactDetails: set(key('app.reservation.shouldIncludeContactDetails')),
  setCarClassCode: set<string | null | undefined>(key('app.reservation.carClassCode')),
  setReservationFlowStart: set(key('app.reservation.isReserviationStart')),
});

/**
 * There are different ways to empty a field here. The two unset actions remove the key,
 * clearPreviousSelectedLocation keeps the key with an empty string, and setCarClassCode without an
 * argument leaves undefined rather than null. Code that reads these fields has to expect the
 * matching kind of empty.
 */
export const {
  setSelectedDateTimeOption,
  setPreviousSelectedLocation,
  clearPreviousSelectedLocation,
  setIsAfterHoursReturn,
  setCidAuthPin,
  unsetCidAuthPin,
  setReservationTripType,
  setReservationPrepayAnalyticsPaymentMethod,
  setIsEligibleForAppRating,
  setIsOneWayUnavailable,
  setReservationPaymentInstrumentId,
  setPrepayErrorMessage,
  unsetPrepayErrorMessage,
  setPrepayTermsAccepted,
  setIsFromAnotherRes,
  setShouldIncludeVehicleClass,
  setShouldIncludeVehicleFilters,
  setShouldIncludePromo,
  setShouldIncludeCid,
  setShouldIncludeBillingNumber,
  setShouldIncludeDelivery,
  setShouldIncludeCollection,
  setShouldIncludeAdditionalInfo,
  setShouldIncludeContactDetails,
  setCarClassCode,
  setReservationFlowStart,
} = reservation.actions;
export const reservationReducer = reservation.reducers;

/**
 * These paths lie below app.reservation, so forgetBooking resets them along with that branch
 * although vehicleFilter is not in its list.
 */
const vehicleFilter = createSlice({
  setSortingOption: set(key('app.reservation.vehicleFilter.sortingOption')),
  setUISortingOption: set(key('app.reservation.vehicleFilter.uiSortingOption')),
  setMileageFilters: set(key('app.reservation.vehicleFilter.selectedMileageFilters')),
});

export const { setSortingOption, setUISortingOption, setMileageFilters } = vehicleFilter.actions;
export const vehicleFilterReducer = vehicleFilter.reducers;

/**
 * The code sits alone in this slice, but forgetBooking resets the whole app.vehicle branch,
 * including fields that other code may put there.
 */
const vehicle = createSlice({ setSelectedCarCode: set(key('app.vehicle.selectedCarCode')) });

export const { setSelectedCarCode } = vehicle.actions;
export const vehicleReducer = vehicle.reducers;

/**
 * The record is replaced, not merged: after one with a disclosure and a policy text, a record with
 * just name and content leaves neither of the two texts behind.
 */
const extraInfo = createSlice({ setExtraInfo: set(key('app.vehicleExtraInfo')) });

export const { setExtraInfo } = extraInfo.actions;
export const extraInfoReducer = extraInfo.reducers;

const passengerTerms = createSlice({ setPassengerTerms: set(key('app.passengerTerms')) });

export const { setPassengerTerms } = passengerTerms.actions;
export const passengerTermsReducer = passengerTerms.reducers;

/**
 * Writes the text field alone, whereas forgetBooking puts back the whole airlineFilter branch
 * around it.
 */
const airlineFilter = createSlice({ setAirlineFilter: set(key('app.airlineFilter.text')) });

export const { setAirlineFilter } = airlineFilter.actions;
export const airlineFilterReducer = airlineFilter.reducers;

/**
 * This flag belongs to the booking and is reset with it, unlike the two flags below that note
 * which modals were seen.
 */
const redemptionPoints = createSlice({ setShowRedemptionPoints: set(key('app.showRedemptionPoints')) });

export const { setShowRedemptionPoints } = redemptionPoints.actions;
export const redemptionPointsReducer = redemptionPoints.reducers;

/**
 * hasSeenRedeemModal is not among the names in leftByBooking, so a new booking does not make the
 * app forget that the modal was seen.
 */
const redeemModal = createSlice({ setHasSeenRedeemModal: set(key('app.hasSeenRedeemModal')) });

export const { setHasSeenRedeemModal } = redeemModal.actions;
export const hasSeenRedeemModalReducer = redeemModal.reducers;

/**
 * Kept through forgetBooking for the same reason: its key is absent from the list of branches to
 * reset.
 */
const expiredPointsModal = createSlice({
  setHasSeenExpiredPointsModal: set(key('app.hasSeenExpiredPointsModal')),
});

export const { setHasSeenExpiredPointsModal } = expiredPointsModal.actions;
export const hasSeenExpiredPointsModalReducer = expiredPointsModal.reducers;

/**
 * Delivery and collection are stored side by side, and setting one does not touch the other or the
 * flag that says they are the same. clearDeliveryCollection replaces the parent with an empty
 * object, so the lost flags and takenOver go too. forgetBooking writes the initial value of this
 * branch instead of that empty object.
 */
const deliveryCollection = createSlice({
  setDelivery: set<DeliveryCollectionEntry | null | undefined>(key('app.deliveryCollection.delivery')),
  setCollection: set<DeliveryCollectionEntry | null | undefined>(key('app.deliveryCollection.collection')),
  setIsCollectionSameAsDelivery: set<boolean | null | undefined>(
    key('app.deliveryCollection.isCollectionSameAsDelivery'),
  ),
  setIsDeliveryLost: set(key('app.deliveryCollection.isDeliveryLost')),
  setIsCollectionLost: set(key('app.deliveryCollection.isCollectionLost')),
  setTakenOverLogistics: set(key('app.deliveryCollection.takenOver')),
  clearDeliveryCollection: setTo(key('app.deliveryCollection'), {}),
});

export const {
  setDelivery,
  setCollection,
  setIsCollectionSameAsDelivery,
  setIsDeliveryLost,
  setIsCollectionLost,
  setTakenOverLogistics,
  clearDeliveryCollection,
} = deliveryCollection.actions;
export const deliveryCollectionReducer = deliveryCollection.reducers;

/** What screens leave for later analytics. */
const analytics = createSlice({
  setExtraValue: set(key('app.analytics.extraValue')),
  setOldCarClassCode: set(key('app.analytics.oldCarClassCode')),
  setNewCarClassCode: set(key('app.analytics.newCarClassCode')),
  setSearchValue: set(key('app.analytics.searchValue')),
  setNumOfLocations: set(key('app.analytics.numOfLocations')),
  setLocDisplayedLength: set(key('app.analytics.locDisplayedLength')),
  setLocLongName: set(key('app.analytics.locLongName')),
});

/**
 * The analytics branch is not reset by forgetBooking, so these values stay until they are written
 * again.
 */
export const {
  setExtraValue,
  setOldCarClassCode,
  setNewCarClassCode,
  setSearchValue,
  setNumOfLocations,
  setLocDisplayedLength,
  setLocLongName,
} = analytics.actions;
export const adobeSliceReducer = analytics.reducers;

/**
 * Order matters here: setDeals replaces app.deals, the parent of dealsEnabled. If the flag is set
 * to true and a feed without that field follows, the flag is gone. dealSelected lies beside
 * app.deals, so a new feed leaves the selection alone, while forgetBooking resets the selection
 * and keeps the feed.
 */
const deals = createSlice({
  setDealsEnabled: set(key('app.deals.dealsEnabled')),
  setDeals: set(key('app.deals')),
  setDealSelected: set<Partial<ContractDetails> | null | undefined>(key('app.dealSelected')),
});

export const { setDealsEnabled, setDeals, setDealSelected } = deals.actions;
export const dealsReducer = deals.reducers;

/** What the screens of a booking, and its maps, leave in the app's part. */
const leftByBooking = [
  'reservation',
  'spatialLocations',
  'unavailableLocations',
  'soldOutArea',
  'locationFilter',
  'map',
  'airlineFilter',
  'passengerTerms',
  'vehicleExtraInfo',
  'missingExtras',
  'locationExchangeType',
  'vehicle',
  // The next renter must not get the car at this one's address.
  'deliveryCollection',
  'dealSelected',
  'showRedemptionPoints',
] as const;

/**
 * Both paths lie inside branches listed above, reservation and map, which are reset as a whole. A
 * path needs an entry here only if its branch is in that list.
 */
const outlivesBooking = [
  // It is for the time after the booking.
  key('app.reservation.isEligibleForAppRating'),
  // The hint shows once in a run of the app.
  key('app.map.alreadyDisplayedLocationFilterTooltip'),
];

/**
 * Done as one action, so subscribers get the finished result and not a state in which some
 * branches are reset and others are not.
 */
const wholeBooking = createSlice({
  /** Puts all of it back to the start. */
  forgetBooking: (state: State) => {
    // Each round writes one branch on top of the result of the round before. The incoming state is
    // not changed by this, which the next step relies on.
    const atStart = leftByBooking.reduce(
      (next, name) => write(next, key(`app.${name}`), initialAppState[name]),
      state,
    );
    // The values are read from the incoming state, not from next, where they have already been
    // reset. If isEligibleForAppRating was true, the reset of reservation overwrites it in
    // atStart, and this step puts true back.
    return outlivesBooking.reduce((next, path) => next.setIn(path, state.getIn(path)), atStart);
  },
});

export const { forgetBooking } = wholeBooking.actions;
export const wholeBookingReducer = wholeBooking.reducers;
