/*
 * Turns the check-in ticket into the texts, flags and handlers of the rental tile. The pickup
 * method comes first: it decides whether the address is the branch's or the renter's own, how its
 * last line is joined, and which label it gets. Missing data becomes an empty string or false, so
 * the tile needs no checks for undefined. The handlers depend on whether the page stands in the
 * modify flow, which has its own routes and analytics actions.
 */
import { AnalyticsAction } from '@/analytics';
import { askToCancelCheckedIn, askToModifyCheckedIn } from '@/components/PostCheckIn';
import { RouteConstants } from '@/foundation/constants';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { formatDateAccordingToRegion, formatTimeStringToHoursDisplay } from '@/foundation/dates';
import { formattedCarImage } from '@/foundation/images';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { openMap } from '@/notifications';
import { selectBlockModifyCancel } from '@/state/selectors/app-ui';
import { selectCheckInMethodOfPickup, selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useIsModify } from '../steps';

/** The rental as the ticket has it, and what can still be done with it. */
export function useRentalDetailsTile() {
  const isModify = useIsModify();
  const ticket = useAppSelector(selectCheckInTicketObject);
  const { type, address: ownAddress } = useAppSelector(selectCheckInMethodOfPickup) ?? {};
  // A refusal is remembered by confirmation number, so it takes the actions from that rental and
  // not from another.
  const isBlocked = useAppSelector(selectBlockModifyCancel) === ticket?.confirmation_number;

  const branch = ticket?.pickup_location;
  const car = ticket?.car_class_details;
  const isDeliveryOrPickup =
    type === reservationMethodOfPickup.PICKUP || type === reservationMethodOfPickup.DELIVER;
  const address = isDeliveryOrPickup ? ownAddress : branch?.address;
  // The empty object lets this work without an address; the parts are then undefined and fall back
  // to empty texts below.
  const { street_addresses: streets, city, country_subdivision_code: subdivision, postal } = address ?? {};
  const eligibleToCancel = ticket?.incomplete_rental_allow_cancel ?? false;
  const eligibleToModify = ticket?.incomplete_rental_allow_modify ?? false;

  // Empty parts are filtered out before joining, so no separator is left over. A branch with Troy,
  // NY and 12180 gives 'Troy, NY, 12180', and one with just the city gives 'Troy'. Own addresses
  // leave out the subdivision and join with a space.
  return {
    agreementNo: ticket?.ticket_number ?? '',
    firstName: ticket?.driver_info?.first_name ?? '',
    lastName: ticket?.driver_info?.last_name ?? '',

    isDeliveryOrPickup,
    methodOfPickup: labelOf(type),
    location: branch?.name ?? '',
    locationAddress: streets?.[0] ?? '',
    locationAddressTwo: streets?.[1] ?? '',
    locationAddressThree: isDeliveryOrPickup
      ? [city, postal].filter(Boolean).join(' ')
      : [city, subdivision, postal].filter(Boolean).join(', '),

    imageUrl: formattedCarImage(car?.image),
    carClass: car?.name ?? '',
    pickupDate: formatDateAccordingToRegion(ticket?.pickup_time ?? ''),
    pickupTime: formatTimeStringToHoursDisplay(ticket?.pickup_time ?? ''),
    returnDate: formatDateAccordingToRegion(ticket?.return_time ?? ''),
    returnTime: formatTimeStringToHoursDisplay(ticket?.return_time ?? ''),

    eligibleToCancel,
    eligibleToModify,
    postCheckInActions: !isBlocked && (eligibleToCancel || eligibleToModify),

    // Leads to the branch whatever the pickup method; the tile offers it just when the car is
    // fetched there.
    handleGetDirections: () =>
      openMap({
        address: branch?.address,
        latitude: branch?.gps?.latitude ?? 0,
        longitude: branch?.gps?.longitude ?? 0,
        name: branch?.name ?? '',
      }),
    navigateToLocationDetails: () => {
      const locationId = branch?.id;
      // Without an ID there is no page to open, so the press does nothing.
      if (!locationId) return;
      // Both flows have their own details route, and backScreen names the completed page of the
      // same flow. The two must be chosen together, or back would lead into the other flow.
      if (isModify) {
        const backScreen = RouteConstants.postCheckInModifyCompleted;
        navigateTo({
          pathname: RouteConstants.postCheckInLocationDetails,
          params: { locationId, backScreen },
        });
      } else {
        const backScreen = RouteConstants.checkInCompleted;
        navigateTo({ pathname: RouteConstants.checkInLocationDetails, params: { locationId, backScreen } });
      }
    },
    // The analytics action is passed just from the modify flow; from the first completed page the
    // argument is undefined.
    onPostCheckInModifyClicked: () =>
      askToModifyCheckedIn(isModify ? AnalyticsAction.postCheckInModifyCompletedModifyRes : undefined),
    onPostCheckInCancelClicked: () =>
      askToCancelCheckedIn(isModify ? AnalyticsAction.postCheckInModifyCompletedCancelRes : undefined),
  };
}

/**
 * The default also covers a ticket without a pickup method, which counts as a pickup at the
 * branch.
 */
function labelOf(type: string | undefined): string {
  switch (type) {
    case reservationMethodOfPickup.PICKUP:
      return tx('check_in_confirmation_rental_tile_pick_up_requested');
    case reservationMethodOfPickup.DELIVER:
      return tx('check_in_confirmation_rental_tile_delivery');
    default:
      return tx('standard_pickup_title');
  }
}
