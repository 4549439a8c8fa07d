export interface PaymentMethodSectionProps {
  /** Takes the name of whom the rental is billed to, and null for paying at the pick-up. */
  handleChangeBilling: (billingName: string | null) => void;
}

/** Bills a business trip to the company, or lets the driver pay at the pick-up. */
export function PaymentMethodSection(_props: PaymentMethodSectionProps) {
  return null;
}
