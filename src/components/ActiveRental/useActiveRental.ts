/*
 * Joins the state of one rental with the actions behind its card. The rental, the loader and the
 * modal that suits the screen are packed into a `RentalCard`, which the handlers of the return
 * buttons receive on a press. Those three buttons come back as pairs of whether to show and what
 * to do.
 */
import { useRoute } from 'expo-router';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { selectActiveRental } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';
import { handleConfirmReturnClicked } from './confirm-return';
import { formatRentalTime } from './format-rental-time';
import { handleModifyReturnClicked } from './modify-return';
import type { RentalCard } from './rental-card';
import { handleReturnInstructionClicked } from './return-instructions';
import { useReturnBranch } from './useReturnBranch';

/** What the card shows, and what its buttons do. */
export function useActiveRental(rentalAgreement: string, isFromDeeplink = false) {
  const rental = useAppSelector(selectActiveRental(rentalAgreement, isFromDeeplink));
  // Decides both modals below. Elsewhere no error modal is named, and the loader is left to its
  // default.
  const isOnDashboard = useRoute().name === RouteConstants.dashboard;
  const card: RentalCard = {
    rental,
    isFromDeeplink,
    // The dashboard loads its trips anew when people close this error.
    underLoader: useCallUnderLoader({
      errorModal: isOnDashboard ? ModalIds.dashboardErrorModal : undefined,
    }),
    returnConfirmedModal: isOnDashboard
      ? ModalIds.dashboardReturnConfirmedModal
      : ModalIds.myRentalDetailsReturnConfirmedModal,
  };

  // A hook, so it has to run on each render. It hands on a branch id only while the rental has no
  // icon for its location.
  useReturnBranch(rental);

  return {
    ticketNumber: rental.ticketNumber,
    makeModel: rental.makeModel,
    licensePlate: rental.licensePlate,
    displayTime: formatRentalTime(rental.returnTime),
    returnLocationName: rental.returnLocationName,
    returnLocationIcon: rental.returnLocationIcon,
    handleNavigateToLocationDetails: () =>
      navigateTo({
        pathname: RouteConstants.locationDetails,
        params: { locationId: rental.returnLocationId },
      }),
    confirmReturn: {
      shouldDisplay: rental.isEligibleToConfirmReturn,
      // Holds the card of the render that was pressed, so a later render doesn't change what the
      // running action works on.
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
