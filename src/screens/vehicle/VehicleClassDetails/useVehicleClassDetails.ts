/*
 * Gathers what the class details page shows and does. It takes the opened class from
 * useOpenedClass, adds flags worked out from the pick-up location, the member's points and the
 * contract, and returns them with the handlers in one object. The handlers navigate, open the
 * modal for an extra, or book the class.
 */
import { useState } from 'react';

import type { Extra } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { removeHtmlTag } from '@/foundation/texts';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { ChargeTypeConsts, LocationTypesForMapPin } from '@/state/constants/booking';
import { coversDay } from '@/state/formatters/points';
import { checkVehicleEligibleForPromotion } from '@/state/formatters/vehicle-categories';
import { findRate, getRequiredPolicyCodes } from '@/state/formatters/vehicle-class';
import { selectShouldRemindOfExpiry } from '@/state/selectors/points-expiry';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { selectContractDetails, selectPickUpLocationDetails } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { bookClass } from '../book-class';
import { useOpenedClass } from '../useOpenedClass';

/** One class in full, and the ways on from it. */
export function useVehicleClassDetails() {
  // Spread first into the result, so a field of the same name added below would replace the one
  // from here.
  const opened = useOpenedClass();
  const { selectedVehicle, carClassDetails } = opened;
  const { address, location_type: locationType } = useAppSelector(selectPickUpLocationDetails);
  const points = useAppSelector(getMemberLoyaltyPoints);
  const shouldShowPointsExpiringBanner = useAppSelector(selectShouldRemindOfExpiry);
  const { contract_name: contractName } = useAppSelector(selectContractDetails);
  // Both are needed: a contract with a name and a class that the promotion covers. An empty or
  // absent name gives false without the second check.
  const hasDiscount = Boolean(contractName) && checkVehicleEligibleForPromotion(carClassDetails);

  /** What a modal tells of an extra. */
  const [{ extraName, extraInfo }, setExtra] = useState({ extraName: '', extraInfo: '' });
  const underLoader = useCallUnderLoader();

  return {
    ...opened,
    hasDiscount,
    shouldShowPointsExpiringBanner,
    hideTopBorder: shouldShowPointsExpiringBanner || hasDiscount,
    isMexicoLocation: address?.country_code === 'MX',
    isTruckLocation: locationType === LocationTypesForMapPin.TRUCK,
    shouldShowNotEnoughPoints: !coversDay(points, carClassDetails),
    extraName,
    extraInfo,
    // The text is set before the modal is shown, so that it opens with this extra and not the one
    // before. An empty name falls back to the description, and tags are taken out because the
    // modal gets the details as plain text.
    showExtraDetails: ({ name, description, detailed_description }: Extra) => {
      setExtra({ extraName: name || description, extraInfo: removeHtmlTag(detailed_description) });
      showModal(ModalIds.costSectionExtraDetails);
    },
    handleNavigateRentalTerms: () => navigateTo({ pathname: RouteConstants.vehicleClassRentalTerms }),
    handleNavigateTaxesAndFees: () =>
      navigateTo({
        pathname: RouteConstants.taxesAndFees,
        params: { previousScreen: RouteConstants.vehicleClassDetails },
      }),
    // Without a vehicle this does nothing, which also covers the header's tap, as that isn't
    // disabled.
    handleContinueClicked: () => {
      if (!selectedVehicle) return;
      // Takes the first code of the list; with an empty list policyCode is undefined.
      const [policyCode] = getRequiredPolicyCodes(selectedVehicle);
      // Payment is asked when the class has a prepay rate. With a pay-later rate alone, findRate
      // gives undefined and this is false.
      const isPaymentAsked = findRate(carClassDetails, ChargeTypeConsts.PREPAY) !== undefined;
      bookClass(selectedVehicle, { policyCode, isPaymentAsked }, underLoader);
    },
  };
}
