import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateBack } from '@/navigation';
import { modifyAbort } from '@/services/booking/reservation';
import { clearPreviousSelectedLocation } from '@/state/slices/booking';

/** Gives up the change of a booking on its first screen, and goes back to the booking. After a failure the screen stays. */
export function useClearModify(): () => Promise<void> {
  const underLoader = useCallUnderLoader({ loader: ModalIds.headerLoader });
  return () =>
    underLoader(async () => {
      clearPreviousSelectedLocation();
      await modifyAbort();
      return navigateBack;
    });
}
