/*
 * Joins local addenda and policies into one list for the branch or reservation named by the route,
 * and makes the press handlers that open an entry. The details page looks the policy up again by
 * its code, so the handlers pass on the route's own params along with the kind of entry.
 */
import { RouteConstants } from '@/foundation/constants';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import {
  selectLocalAddendumPolicy,
  selectLocationDetails,
  selectReadablePolicies,
} from '@/state/selectors/content';
import { selectPickUpLocationDetails } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

interface ListedPolicy {
  /**
   * Not unique: an addendum and a policy can share it.
   */
  code: string;
  description: string;
  /** Only local addenda have one. */
  display_text?: string;
}

export function useLocationPolicy() {
  const { locationId = '', useReservationPolicies = 'false' } =
    useLocalRouteParams<'reservationLocationPolicy'>();
  // Route params are strings, so the flag is compared with 'true'; the string 'false' would count
  // as truthy.
  const isOfReservation = useReservationPolicies === 'true';
  const { id: pickupId } = useAppSelector(selectPickUpLocationDetails);
  const addenda = useAppSelector(selectLocalAddendumPolicy);
  const ofReservation = useAppSelector(selectReadablePolicies);
  // A branch that is not loaded adds no policies.
  const ofBranch = useAppSelector(selectLocationDetails(locationId))?.policies ?? [];
  const policiesList: ListedPolicy[] = [
    // They are those of the reservation's pick-up branch, which can be another one.
    ...(isOfReservation || locationId === pickupId ? addenda : []),
    ...(isOfReservation ? ofReservation : ofBranch),
  ];

  // Returns a handler instead of navigating, so that rows can call it while they render.
  const navigateToPolicyDetails = (policyCode: string, useLocalAddendum: 'true' | 'false') => () =>
    navigateTo({
      pathname: RouteConstants.reservationLocationPolicyDetail,
      params: { policyCode, locationId, useReservationPolicies, useLocalAddendum },
    });

  return { policiesList, useReservationPolicies, navigateToPolicyDetails };
}
