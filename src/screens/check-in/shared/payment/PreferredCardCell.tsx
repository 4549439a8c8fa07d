import type { StyleProp, ViewStyle } from 'react-native';

import type { PaymentDetail } from '@/client-library/records';

export interface PreferredCardCellProps {
  card: Partial<PaymentDetail> | undefined;
  /** Another card can take its place. True when absent. */
  isUpdatable?: boolean;
  onCardXPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The card on file. */
export function PreferredCardCell(_props: PreferredCardCellProps) {
  return null;
}
