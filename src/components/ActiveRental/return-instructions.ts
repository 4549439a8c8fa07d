import { ModalIds } from '@/foundation/constants';
import { fetchLocationDetails } from '@/services/calls/booking';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { createSelector } from '@/state/selecting';
import { selectCurrentSummaries } from '@/state/selectors/active-rental';
import { selectLocationPolicy } from '@/state/selectors/content';
import { AFTER_HOURS_POLICY } from '@/state/selectors/trips';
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
export async function handleReturnInstructionClicked({ rental, underLoader }: RentalCard): Promise<void> {
  const { returnLocationId } = rental;
  const showInstructions = () => showModal(ModalIds.dashboardReturnInstructionModal);
  if (selectReturnInstructions(returnLocationId)(globalState())) return showInstructions();
  await underLoader(async () => {
    await fetchLocationDetails(returnLocationId);
    return showInstructions;
  });
}
