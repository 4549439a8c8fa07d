/*
 * Reads the past trips and the contact number from the store, and pairs each action of the page
 * with its analytics. The handlers track first and act afterwards, so the tap is sent off before a
 * page or modal opens.
 */
import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/content';
import { selectPastTrips } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';
import { openReceipt } from '../shared/open-receipt';

export function useLookUpPastRental() {
  const beginBooking = useBeginBooking();
  return {
    pastTrips: useAppSelector(selectPastTrips),
    contactUs: useAppSelector(selectContactUs),

    handleViewReceipt: (rentalAgreementNumber: string) => {
      track('pastRentalViewReceipt');
      openReceipt(rentalAgreementNumber);
    },
    handleOpenDontSeeMyRentalModal: () => {
      track('pastRentalDontSeeRental');
      showModal(ModalIds.dontSeeUnauthPastRental);
    },
    handleStartReservation: () => {
      track('pastRentalStartRes');
      // The move is passed as a callback, so beginBooking decides when the location search opens.
      void beginBooking(() => navigateTo({ pathname: RouteConstants.locationSearch }));
    },
  };
}

/**
 * One name is the key into both tables, so a name added here must exist in each.
 */
const track = (name: 'pastRentalViewReceipt' | 'pastRentalDontSeeRental' | 'pastRentalStartRes') =>
  trackActionForAdobe({
    action: AnalyticsAction[name],
    value: { template: AnalyticsActionValues[name] },
  });
