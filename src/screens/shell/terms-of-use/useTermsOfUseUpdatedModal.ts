// Filled next.
export function useTermsOfUseUpdatedModal() {
  return {
    isModalVisible: false,
    onDismissTermsOfUseUpdatedModal: () => {},
    onLinkPress: () => {},
  };
}
