import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { kmLogError, kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { canOpenLink, openLink } from '@/platform/links';
import { getWalletLoyaltyCard } from '@/services/calls/content';
import { hideModal, showModal } from '@/state/app-slices';

/** Puts the member's card into the phone's wallet. Android keeps it there, so the app has no pass to show itself. */
export function useWallet() {
  return {
    isWalletAvailable: true,
    isPassAlreadyAdded: false,
    passUrl: '',
    onAddToWalletPress: addToWallet,
    onViewWalletPress: (): void => {},
  };
}

async function addToWallet(): Promise<void> {
  trackActionForAdobe({
    action: AnalyticsActionValues.androidAddToWallet,
    customBaseAction: AnalyticsAction.androidAddLoyaltyCardToWallet,
  });
  showModal(ModalIds.rewardsAndBenefitsLoadingModal);
  // A failure shows a modal of its own, which takes the place of this one.
  const card = await getWalletLoyaltyCard();
  hideModal(ModalIds.rewardsAndBenefitsLoadingModal);
  try {
    // The type is only the server's promise.
    if (card.saveToWalletUrl) void openWallet(card.saveToWalletUrl);
  } catch (error) {
    kmLogError(LogType.Permission, `Something went wrong while adding url to Wallet: ${reasonOf(error)}`);
  }
}

async function openWallet(url: string): Promise<void> {
  try {
    if (await canOpenLink(url)) return await openLink(url);
  } catch (error) {
    kmLogWarn(LogType.Link, 'The wallet does not open: ', reasonOf(error));
  }
  showModal(ModalIds.androidWalletOpenUrl);
}
