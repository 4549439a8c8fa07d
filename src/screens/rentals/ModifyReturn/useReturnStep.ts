import type { ModalId } from '@/foundation/constants';
import { useCallUnderLoader, type CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';

/** The one call of a step. What the card prevents can only be solved by phone: the `CallAboutReturnModal` offers that. */
export function useReturnStep(
  callAboutReturn: ModalId,
  codesToCallAbout: readonly string[],
): CallUnderLoader {
  const underLoader = useCallUnderLoader();
  return (task, options) =>
    underLoader(task, {
      ...options,
      onFailure: (failure, tell) => {
        const isToCall = isApiError(failure) && codesToCallAbout.includes(failure.code);
        if (isToCall) showModal(callAboutReturn, failure.message);
        else if (options?.onFailure) options.onFailure(failure, tell);
        else tell(failure);
      },
    });
}
