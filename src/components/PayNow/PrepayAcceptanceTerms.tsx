export interface PrepayAcceptanceTermsProps {
  testID: string;
  isAccepted: boolean;
  onPressCheckbox: () => void;
  onPressPrepayPolicies: () => void;
}

/** The tick for the terms of paying now. */
export function PrepayAcceptanceTerms(_props: PrepayAcceptanceTermsProps) {
  return null;
}
