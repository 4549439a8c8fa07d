import type { LayoutChangeEvent } from 'react-native';

export interface PaymentOptionsSectionProps {
  /** Tells where the section stands, for the way back from a new card. */
  handleLayout: (event: LayoutChangeEvent) => void;
}

/** The member's billing numbers and cards, on the profile. Still to come. */
export function PaymentOptionsSection(_props: PaymentOptionsSectionProps) {
  return null;
}
