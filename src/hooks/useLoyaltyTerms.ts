import { isSuccess } from '@/client-library/request/is-success';
import { ModalIds, RouteConstants, WebViewOptions } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { fetchKplusTermsAndConditions } from '@/services/calls/content';
import { isTovoNetworkError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { useCallUnderLoader } from './useCallUnderLoader';

/** Opens the terms of the loyalty programme. `track` runs when the page opens. */
export function useLoyaltyTerms(track: () => void): () => Promise<void> {
  const underLoader = useCallUnderLoader();
  return () =>
    underLoader(async () => {
      // A refusal counts for nothing: the page shows the terms that came last.
      const answer = await fetchKplusTermsAndConditions();
      if (!isSuccess(answer) && isTovoNetworkError(answer.messages[0]?.code)) {
        return () => showModal(ModalIds.networkErrorModal);
      }
      return () => {
        track();
        navigateTo({
          pathname: RouteConstants.webViewModal,
          params: {
            option: WebViewOptions.kPlusTermsAndConditions,
            title: tx('terms_and_conditions_title', '{Kovara Plus Terms & Conditions}'),
          },
        });
      };
    });
}
