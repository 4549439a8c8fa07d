/*
 * Collects from the check-in state what the card of rental details shows, and settles which places
 * and headings apply. A pickup method with a title in serviceTitles means the car is handed over
 * at an address; otherwise the branch is used. That choice decides the heading, the custom address
 * and whether the return place is listed.
 */
import { reservationMethodOfPickup, transmissionTypes } from '@/foundation/constants/app';
import { formatDateTimeStringWithAtSign } from '@/foundation/dates';
import { formattedCarImage } from '@/foundation/images';
import type { TextKey } from '@/localization';
import {
  selectCheckInCarClass,
  selectCheckInMethodOfPickup,
  selectCheckInPickupLocation,
  selectCheckInPickupTime,
  selectCheckInReturnLocation,
  selectCheckInReturnTime,
  selectCheckInVehicleUpgrade,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useIsModify } from '../../steps';

export function useRentalDetails() {
  const isModify = useIsModify();
  const methodOfPickup = useAppSelector(selectCheckInMethodOfPickup);
  const pickupLocation = useAppSelector(selectCheckInPickupLocation);
  const returnLocation = useAppSelector(selectCheckInReturnLocation);
  const carClassDetails = useAppSelector(selectCheckInCarClass);
  // Only the presence of an upgrade matters here; its contents are not read.
  const hasUpgrade = useAppSelector(selectCheckInVehicleUpgrade) !== undefined;

  // Undefined without a pickup method and also for a type that the table lacks. Both cases are
  // then treated as a pickup at the branch.
  const serviceTitle = methodOfPickup && serviceTitles[methodOfPickup.type];
  const { street_addresses: [street] = [], city, postal } = methodOfPickup?.address ?? {};
  // Equal branch ids make one block with a common heading, and two missing ids count as equal.
  // With a service the places count as different even if the ids match, so the return branch, when
  // known, is still listed beside the custom address.
  const isSamePlace = !serviceTitle && pickupLocation?.id === returnLocation?.id;
  const branchTitle = isSamePlace
    ? 'checkin_payment_rental_details_location_title'
    : 'checkin_payment_pickup_location_title';
  // Two selectors are read inside this object, which works because no return comes before it and
  // the hooks keep their order.
  return {
    times: [useAppSelector(selectCheckInPickupTime), useAppSelector(selectCheckInReturnTime)].map(
      formatDateTimeStringWithAtSign,
    ),
    pickupTitle: serviceTitle ?? branchTitle,
    pickupLocation,
    /** Where the renter gets the car, when that is not at the branch. */
    customAddress: serviceTitle && [street, [city, postal].filter(Boolean).join(' ')],
    /** Absent when the car comes back to where it was picked up. */
    returnLocation: isSamePlace ? undefined : returnLocation,
    carClassDetails,
    image: formattedCarImage(carClassDetails?.image),
    transmission: carClassDetails?.features?.find(({ code }) => transmissionCodes.includes(code))
      ?.description,
    shouldShowUpgradeBanner: hasUpgrade && !isModify,
  };
}

const serviceTitles: Partial<Record<string, TextKey>> = {
  [reservationMethodOfPickup.PICKUP]: 'check_in_pickup_requested_title',
  [reservationMethodOfPickup.DELIVER]: 'check_in_delivery_location_title',
};

/**
 * Typed as plain strings so that includes accepts the code of any feature. The first feature with
 * a matching code supplies the transmission text.
 */
const transmissionCodes: string[] = Object.values(transmissionTypes);
