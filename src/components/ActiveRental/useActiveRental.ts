import { useEffect, useEffectEvent } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { fetchLocationDetails } from '@/foundation/services/booking';
import { useAppSelector } from '@/foundation/use-app-selector';
import { useAppRouter } from '@/hooks/useAppRouter';
import { navigateTo } from '@/navigation';
import { selectActiveRental } from '@/state';
import { handleConfirmReturnClicked } from './confirm-return';
import { formatRentalTime } from './format-rental-time';
import { handleModifyReturnClicked } from './modify-return';
import { hosts, type RentalCard } from './rental-card';
import { handleReturnInstructionClicked } from './return-instructions';

/** What the card shows, and what its buttons do. */
export function useActiveRental(rentalAgreement: string, isFromDeeplink = false) {
  const rental = useAppSelector(selectActiveRental(rentalAgreement, isFromDeeplink));
  const { currentRoute } = useAppRouter();
  const isOnDashboard = currentRoute === RouteConstants.dashboard;
  const card: RentalCard = {
    rental,
    isFromDeeplink,
    host: isOnDashboard ? hosts.dashboard : hosts.rentalDetails,
  };

  const { returnLocationId, returnLocationIcon } = rental;
  const loadReturnBranch = useEffectEvent(() => {
    if (!returnLocationIcon && returnLocationId) void fetchLocationDetails(returnLocationId);
  });
  useEffect(() => loadReturnBranch(), []);

  return {
    ticketNumber: rental.ticketNumber,
    makeModel: rental.makeModel,
    licensePlate: rental.licensePlate,
    displayTime: formatRentalTime(rental.returnTime),
    returnLocationName: rental.returnLocationName,
    returnLocationIcon,
    handleNavigateToLocationDetails: () =>
      navigateTo({ pathname: RouteConstants.locationDetails, params: { locationId: returnLocationId } }),
    confirmReturn: {
      shouldDisplay: rental.isEligibleToConfirmReturn,
      onPress: () => handleConfirmReturnClicked(card),
    },
    modifyReturn: {
      shouldDisplay: rental.isEligibleToModifyReturn,
      onPress: () => handleModifyReturnClicked(card),
    },
    returnInstruction: {
      shouldDisplay: rental.isAfterHourReturnSelected,
      onPress: () => handleReturnInstructionClicked(card),
    },
  };
}
