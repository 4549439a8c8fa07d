import { plain } from './entry';

/** Cards for the phone's wallet. */
export const tovoMobileWalletServices = {
  getLoyaltyCard: plain<{ saveToWalletUrl: string }>('GET', 'mobileWallet/getWallet'),
  getSkipTheCounterCard: plain<{ saveToWalletUrl: string }>('GET', 'mobileWallet/getSTCWallet'),
};
