/*
 * Fetches a link for saving the loyalty card and opens it, with a loader during the request. The
 * press only hands back the step that opens the link, and every failure to open ends in the
 * default error modal.
 */
import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { canOpenLink, openLink } from '@/platform/links';
import { getWalletLoyaltyCard } from '@/services/calls/content';
import { showModal } from '@/state/app-slices';

/** Puts the member's card into the phone's wallet. Android keeps it there, so the app has no pass to show itself. */
export function useWallet() {
  const underLoader = useCallUnderLoader();
  return {
    isWalletAvailable: true,
    isPassAlreadyAdded: false,
    passUrl: '',
    onAddToWalletPress: () =>
      underLoader(async () => {
        trackActionForAdobe({
          action: AnalyticsActionValues.androidAddToWallet,
          customBaseAction: AnalyticsAction.androidAddLoyaltyCardToWallet,
        });
        const { saveToWalletUrl } = await getWalletLoyaltyCard();
        // Returned as a function, not called here, so that the loader hook decides when to run it.
        // Without a link there is no next step.
        return saveToWalletUrl ? () => openWallet(saveToWalletUrl) : undefined;
      }),
    onViewWalletPress: (): void => {},
  };
}

async function openWallet(url: string): Promise<void> {
  try {
    // The await keeps a rejected openLink inside this try; a bare return would skip the catch.
    if (await canOpenLink(url)) return await openLink(url);
  } catch (error) {
    kmLogWarn(LogType.Link, 'The wallet does not open: ', reasonOf(error));
  }
  showModal(ModalIds.defaultError);
}
