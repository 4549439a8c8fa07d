/*
 * Gives screens read access to the `app` part of the state, mostly as one selector for each stored
 * value. A selector ties a path to a way of reading it, and that choice decides what callers see
 * when nothing or null is stored: a default, null itself or undefined. A few selectors go further
 * and derive a value, such as a worded date, the parts of a new return time or whether a modal is
 * active. Nothing here writes to the state.
 */
import type { ContractDetails } from '@/client-library/records';
import { getFormattedLocaleDateString } from '@/foundation/dates';
import type { NavigationSource, PrepayCardSource } from '../app-ui-state';
import type { Selector } from '../selecting';
import { createSelector, filledAt, key, plainAt, recordAt, valueAt, wholeListAt } from '../selecting';
import type { DateTimeStrings } from './date-time-strings';
import { getDateTimeStrings } from './date-time-strings';
import { forUser, givenLanguageTag } from './user-locale';

// The booking, and what it takes over from the one it was started from
export const isReservationStarted = valueAt(key('app.reservation.isReserviationStart'), false);
export const selectIsFromAnotherRes = valueAt(key('app.reservation.isFromAnotherRes'), false);
/**
 * The `shouldInclude` flags from here on are independent of each other, so one part of the earlier
 * booking can be taken over without the rest. They are false where the state has no entry.
 */
export const selectShouldIncludeVehicleClass = valueAt(
  key('app.reservation.shouldIncludeVehicleClass'),
  false,
);
export const selectShouldIncludeVehicleFilters = valueAt(
  key('app.reservation.shouldIncludeVehicleFilters'),
  false,
);
export const selectShouldIncludePromo = valueAt(key('app.reservation.shouldIncludePromo'), false);
export const selectShouldIncludeCid = valueAt(key('app.reservation.shouldIncludeCid'), false);
export const selectShouldIncludeBillingNumber = valueAt(
  key('app.reservation.shouldIncludeBillingNumber'),
  false,
);
export const selectShouldIncludeDelivery = valueAt(key('app.reservation.shouldIncludeDelivery'), false);
export const selectShouldIncludeCollection = valueAt(key('app.reservation.shouldIncludeCollection'), false);
export const selectShouldIncludeAdditionalInfo = valueAt(
  key('app.reservation.shouldIncludeAdditionalInfo'),
  false,
);
/**
 * Also decides whose name a signed-in member's booking shows: `selectBookingDriver` keeps the
 * entered driver when this is true and a first name was entered, and otherwise puts the member's
 * name there.
 */
export const selectShouldIncludeContactDetails = valueAt(
  key('app.reservation.shouldIncludeContactDetails'),
  false,
);
/**
 * Has no default, so callers have to reckon with undefined as well as null.
 */
export const selectCarClassCode = valueAt<string | null>(key('app.reservation.carClassCode'));
/**
 * The 'ROUND_TRIP' of a fresh app comes from the initial state; this selector adds no default of
 * its own.
 */
export const selectReservationTripType = valueAt(key('app.reservation.selectedTripType'));
/**
 * With null as the fallback, a missing entry and a stored null look the same to callers.
 */
export const selectReservationAnalyticsPaymentMethod: Selector<PrepayCardSource | null> = filledAt(
  key('app.reservation.prepayAnalyticsPaymentMethod'),
  null,
);

// Screens of the booking
export const selectAirlineFilter = valueAt(key('app.airlineFilter.text'), '');
export const selectPassengerTerms = valueAt(key('app.passengerTerms'), '');
export const selectExtraInfoName = valueAt(key('app.vehicleExtraInfo.name'), '');
/**
 * Covers the whole record from which `selectExtraInfoName` reads a single text.
 */
export const selectExtraInfo = recordAt(key('app.vehicleExtraInfo'));
export const selectSelectedCarCode = valueAt(key('app.vehicle.selectedCarCode'), '');
export const selectDeliveryCollectionInfo = recordAt(key('app.deliveryCollection'));
export const selectShowRedemptionPoints = valueAt(key('app.showRedemptionPoints'), false);
export const selectHasSeenRedeemModal = valueAt(key('app.hasSeenRedeemModal'), false);
export const selectHasSeenExpiredPointsModal = valueAt(key('app.hasSeenExpiredPointsModal'), false);

// Modals and toasts: ids, empty when none is visible
export const selectModalVisible = valueAt(key('app.modal'));
export const selectModalText = valueAt(key('app.modalText'));
export const selectMayLeaveLoader = valueAt(key('app.mayLeaveLoader'), false);
/**
 * Turns undefined, null and an empty id alike into false; an id such as 'signOut' gives true. It
 * looks at `app.modal` alone.
 */
export const selectModalIsActive: Selector<boolean> = state => Boolean(selectModalVisible(state));
/**
 * Kept under a key of its own, so `selectModalIsActive` can be false while this one is set.
 */
export const selectTermsOfUseModalVisible = valueAt(key('app.isShowTermsModalVisible'));
export const selectLateNews = plainAt(key('app.lateNews'));
/**
 * Toasts are stored apart from modals, so a toast does not make `selectModalIsActive` true.
 */
export const selectToastVisible = valueAt(key('app.toast'));

// Search for a branch, its filters and the map
export const selectUnavailableLocations = wholeListAt(key('app.unavailableLocations'));
export const selectIsSoldOutArea = valueAt(key('app.soldOutArea'), false);
/**
 * The whole filter in one record. The selectors for dates and times below read single fields of
 * the same record, with an empty text as their default.
 */
export const selectLocationFilters = recordAt(key('app.locationFilter'));
export const selectFilterPickupDate = valueAt(key('app.locationFilter.pickupDate'), '');
/**
 * `formatted` is a constant declared at the end of the module. Calling it inside the arrow
 * function puts off the access until the selector runs; handing it over directly as an argument
 * here would fail while the module loads.
 */
export const selectFilterPickupDateFormatted: Selector<string> = state =>
  formatted(selectFilterPickupDate(state));
/**
 * Given as it is stored; the dates are the ones that also have a worded form.
 */
export const selectFilterPickupTime = valueAt(key('app.locationFilter.pickupTime'), '');
export const selectFilterReturnDate = valueAt(key('app.locationFilter.returnDate'), '');
export const selectFilterReturnDateFormatted: Selector<string> = state =>
  formatted(selectFilterReturnDate(state));
export const selectFilterReturnTime = valueAt(key('app.locationFilter.returnTime'), '');
export const selectAlreadyDisplayedLocationFilterTooltip = valueAt(
  key('app.map.alreadyDisplayedLocationFilterTooltip'),
  false,
);
export const selectOneWayFilter = valueAt(key('app.map.shouldAddOneWayFilter'), false);
export const selectByPassOneWayFilter = valueAt(key('app.map.shouldByPassOneWayFilter'), false);
export const selectShouldMapTrackState = valueAt(key('app.map.shouldTrackState'), false);
/**
 * No default is set, so undefined is possible besides the null that the type mentions.
 */
export const selectNavigationSource = valueAt<NavigationSource | null>(key('app.navigation.source'));
export const selectSelectedRegionCode = valueAt(key('app.phone.selectedRegionCode'), '');

// Check-in
export const isPostOrCheckInStarted = valueAt(key('app.checkIn.isPostOrCheckInStarted'), false);
export const isCheckInStartedWithDeeplink = valueAt(key('app.checkIn.initiatedByDeeplink'), false);
/**
 * Falls back to 1 even when the state has no `app` part, so callers can compare step numbers
 * without a check.
 */
export const selectCheckInLastStep: Selector<number> = valueAt(key('app.checkIn.lastStep'), 1);
export const selectCheckInErrorMessage = valueAt(key('app.checkIn.checkInErrorMessage'), '');
export const selectShouldOpenEstimatedTotal = valueAt(key('app.checkIn.shouldOpenEstimatedTotal'), false);
export const selectIsYoungRenterFeeAlreadyInReservation = valueAt(
  key('app.checkIn.isYoungRenterFeeAlreadyInReservation'),
  false,
);
export const selectShouldDismissToDashboard = valueAt(key('app.checkIn.shouldDismissToDashboard'), false);
/**
 * A text and not a flag, unlike its neighbours: the default is '', so a comparison with `false`
 * would not detect that nothing is stored.
 */
export const selectBlockModifyCancel = valueAt(key('app.checkIn.blockModifyCancel'), '');

// Profile, home and rentals
export const selectProfileTimeout = valueAt(key('app.profile.backgroundTimeStamp'), '');
export const selectRenderConfirmPassword = valueAt(key('app.profile.renderConfirmPassword'), false);
export const selectDashboardActiveRentalTicketNumber = valueAt(
  key('app.dashboard.activeRental.ticketNumber'),
  '',
);
export const selectPromotionModalStatus = valueAt(key('app.dashboard.showPromotionModal'), false);
export const selectTOUModalNeedsToBeSeen = valueAt(key('app.dashboard.touModalNeedsToBeSeen'), false);
export const selectDashboardManualLoadingOverride = valueAt(key('app.dashboard.loading'), false);
export const selectGeofenceReturnLocation = valueAt(key('app.dashboard.geofenceReturnLocation'), '');
export const isCMStarted = valueAt(key('app.confirmModify.isConfirmModifyStart'), false);
export const selectIsModifyReturn = valueAt(key('app.confirmModify.isModifyReturn'), false);
/**
 * Together with the time below it feeds `selectModifyReturnDateTimeStrings`, which joins them:
 * "2025-01-05" and "10:30" become "2025-01-05T10:30".
 */
export const selectNewReturnDate = valueAt(key('app.confirmModify.newReturnDate'), '');
export const selectNewReturnTime = valueAt(key('app.confirmModify.newReturnTime'), '');
export const selectDisplayRedemptionCustomerModal = valueAt(
  key('app.confirmModify.displayRedemptionCustomerModal'),
  false,
);
export const selectIsReturnModified = valueAt(key('app.confirmModify.isReturnModified'), false);
/** The "T" between the two stands in `rawTime` even while they are empty. */
export const selectModifyReturnDateTimeStrings: Selector<DateTimeStrings> = forUser(
  createSelector([selectNewReturnDate, selectNewReturnTime, givenLanguageTag], (date, time) =>
    getDateTimeStrings(`${date}T${time}`),
  ),
);

// Notifications and links
export const selectIsAppOpenFromNotification = filledAt(
  key('app.notification.isAppOpenFromNotification'),
  false,
);
/**
 * Read with `filledAt`, because null can be stored here: callers get '' for null as well as for a
 * missing entry. The trip id and the texts of the deeplink below follow the same rule.
 */
export const selectNotificationType = filledAt(key('app.notification.notificationType'), '');
export const selectNotificationTripId = filledAt(key('app.notification.tripIdentifier'), '');
export const selectDeeplinkURL = filledAt(key('app.deeplink.url'), '');
export const selectDeeplinkToken = filledAt(key('app.deeplink.token'), '');
export const selectDeeplinkPath = filledAt(key('app.deeplink.path'), '');
export const selectDeeplinkP1 = filledAt(key('app.deeplink.p1'), '');
/**
 * This flag and the two after it have no default, so they can be undefined. Test whether they are
 * truthy instead of comparing them with `false`.
 */
export const selectIsLoadingDeeplink = valueAt(key('app.deeplink.loading'));
export const selectIsDeeplinkTriggered = valueAt(key('app.deeplink.isDeeplinkTriggered'));
export const selectIsAppOpenFromCMDeeplink = valueAt(key('app.deeplink.isAppOpenFromCMDeeplink'));

// Deals, analytics, enrolment and terms
export const selectIsDealsEnabled = valueAt(key('app.deals.dealsEnabled'), false);
/**
 * The record that also holds the `dealsEnabled` flag, which has a selector of its own above.
 */
export const selectDeals = recordAt(key('app.deals'));

/**
 * One path for both the check and the read in `selectDealSelected`, so the two cannot drift apart.
 */
const dealSelected = key('app.dealSelected');
/**
 * Gives undefined when null is stored, which is how a discarded deal comes out as nothing.
 */
const selectStoredDeal = plainAt(dealSelected);
/**
 * One object for all calls. A fresh `{}` each time would look like a change to anything that
 * compares results by identity. It is shared, so callers must not write to it.
 */
const noDeal = {};
/** An empty record before any deal was chosen, nothing once it is discarded. */
export const selectDealSelected: Selector<Partial<ContractDetails> | undefined> = state =>
  state.hasIn(dealSelected) ? selectStoredDeal(state) : noDeal;

export const selectAnalytics = recordAt(key('app.analytics'));
/**
 * A stored null becomes '' here, so callers can use the result as a text straight away.
 */
export const selectSearchValue = filledAt(key('app.analytics.searchValue'), '');
/**
 * Zero where nothing is stored, as for the length below, so both can be used as numbers without a
 * check.
 */
export const selectNumOfLocations: Selector<number> = valueAt(key('app.analytics.numOfLocations'), 0);
export const selectLocDisplayedLength: Selector<number> = valueAt(key('app.analytics.locDisplayedLength'), 0);
export const selectLocLongName = filledAt(key('app.analytics.locLongName'), '');
export const selectEnrollmentInfo = recordAt(key('app.enrollment'));
export const selectJoinedKPlusFrom = valueAt(key('app.joinedKPlusFrom'), '');
export const selectUpdatedTermsAndConditionsAccepted = valueAt(
  key('app.updatedTermsAndConditionsAccepted'),
  false,
);

/**
 * An empty date is answered here and does not reach the formatter, which would have no day to
 * write. For a reader of English, "2025-01-05" comes out starting with "Sun, ".
 */
const formatted = (date: string) => (date === '' ? '' : getFormattedLocaleDateString(date));
