// Filled next.
import type { TextVariant } from '../../theme';

export interface InfoRowProps {
  leftText: string;
  rightText: string;
  /** "bodySm" when absent. */
  leftTextVariant?: TextVariant;
  /** "bodySm" when absent. */
  rightTextVariant?: TextVariant;
  /** "InfoRow" when absent. */
  testID?: string;
}

export function InfoRow(_props: InfoRowProps) {
  return null;
}
