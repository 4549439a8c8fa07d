// Filled next.
import type { GestureResponderEvent } from 'react-native';

export interface AddToWalletProps {
  onPress: (event: GestureResponderEvent) => void;
}

/** The badge that adds the loyalty card to the phone's wallet, in the user's language. */
export function AddToWallet(_props: AddToWalletProps) {
  return null;
}
