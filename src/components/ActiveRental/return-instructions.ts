import { ModalIds } from '@/foundation/constants';
import { fetchLocationDetails } from '@/services/calls/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { createSelector } from '@/state/selecting';
import { selectCurrentSummaries } from '@/state/selectors/active-rental';
import { selectLocationPolicy } from '@/state/selectors/content';
import { AFTER_HOURS_POLICY } from '@/state/selectors/trips';
import { showFailure } from './card-host';
import type { RentalCard } from './rental-card';

/** How to return a car while the branch is closed; empty until the branch is known. */
export const selectReturnInstructions = (branchId: string): Selector<string> =>
  createSelector(
    [selectCurrentSummaries, selectLocationPolicy(branchId, AFTER_HOURS_POLICY)],
    (trips, ofBranch) => {
      const policies = trips
        .filter(trip => trip.return_location?.id === branchId)
        .flatMap(trip => trip.return_location?.policies ?? []);
      return (policies.find(({ code }) => code === AFTER_HOURS_POLICY) ?? ofBranch)?.policy_text ?? '';
    },
  );

/** A guest's rental knows its branch by name only, so the instructions may have to be loaded first. */
export async function handleReturnInstructionClicked({ rental, host }: RentalCard): Promise<void> {
  const { returnLocationId } = rental;
  if (!selectReturnInstructions(returnLocationId)(globalState())) {
    showModal(host.loadingModalId);
    try {
      await fetchLocationDetails(returnLocationId);
    } catch (error) {
      hideModal(host.loadingModalId);
      return showFailure(error, host);
    }
  }
  showModal(ModalIds.dashboardReturnInstructionModal);
}
