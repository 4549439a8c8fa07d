/*
 * Derives what the details of one branch show, and what their buttons do, from the branch record,
 * the booking in the store and the favourites and recents hooks. The values are worked out anew
 * with each render, so they follow the booking and the favourites. Calls and driving directions
 * are reported to analytics before they start.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Branch } from '@/client-library/records';
import { BrandConstants, ModalIds, RouteConstants } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { useFavorites } from '@/hooks/useFavorites';
import { useRecentLocation } from '@/hooks/useRecentLocation';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { getLocationFullAddress } from '@/state/formatters/addresses';
import { hasTerminalDirections } from '@/state/formatters/terminal-directions';
import { selectIsAfterHoursReturn } from '@/state/selectors/commit-state';
import { selectInitiateReturnLocationId, selectReturnDateTimeStrings } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

interface SectionOptions {
  locationDetails: Branch;
  getDrivingDirections: () => void;
}

export function useLocationDetailsSection({ locationDetails, getDrivingDirections }: SectionOptions) {
  const { id, name, address, phones, brand, after_hours_return } = locationDetails;
  const { isFavorite, handleFavorite } = useFavorites();
  const { removeLocation } = useRecentLocation();
  const isOfKovara = brand === BrandConstants.kovara;
  // A branch without phones gives undefined here, which the caller gets as it is and the dialing
  // gets as an empty string.
  const phone = phones?.[0]?.formatted_phone_number;

  // The flag speaks of the time and the branch that the booking has, and outlives both.
  const [, returnTime] = useAppSelector(selectReturnDateTimeStrings);
  const isReturnBranch = useAppSelector(selectInitiateReturnLocationId) === id;
  // All three must hold. With the flag on and a return at 1001 at 22:00, the details of 1001 offer
  // the after-hours return, while those of 1002 do so only if that branch has after_hours_return
  // itself.
  const isReturnedAfterHours = useAppSelector(selectIsAfterHoursReturn) && isReturnBranch && !!returnTime;

  return {
    name,
    address: getLocationFullAddress(address),
    phone,
    hasAfterHoursReturn: isReturnedAfterHours || after_hours_return,
    canBeFavorite: isOfKovara,
    isFavorite: isFavorite(id),
    hasTerminalDirections: isOfKovara && hasTerminalDirections(locationDetails),

    onPhoneNumberPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.locationDetailsCallUsTap });
      // dialNumber gives back a function, hence the second pair of brackets. Nothing waits for its
      // result.
      void dialNumber(phone ?? '')();
    },
    onDrivingDirectionsPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.locationDetailsGetDirectionsTap });
      getDrivingDirections();
    },
    onDirectionsFromTerminalPress: () =>
      navigateTo({ pathname: RouteConstants.directionsFromTerminal, params: { locationId: id } }),
    onAfterHoursReturnPress: () => showModal(ModalIds.afterHoursInformation),
    onPressToFavorite: () => {
      // Read once, before anything changes, so that the recents and analytics both go by the state
      // before the press.
      const isRemoved = isFavorite(id);
      // The search lists a favourite once, not among the recent branches too.
      if (!isRemoved) removeLocation(id);
      trackActionForAdobe({
        action: isRemoved
          ? AnalyticsAction.locationDetailsRemoveFavorite
          : AnalyticsAction.locationDetailsAddFavorite,
      });
      // The same call adds and removes. After a removal the branch is not put back among the
      // recent ones.
      handleFavorite(locationDetails);
    },
  };
}
