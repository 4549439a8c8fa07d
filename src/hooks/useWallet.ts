// Filled next.
/** Puts the member's card into the phone's wallet. */
export function useWallet() {
  return {
    isWalletAvailable: true,
    isPassAlreadyAdded: false,
    passUrl: '',
    onAddToWalletPress: async (): Promise<void> => {},
    onViewWalletPress: (): void => {},
  };
}
