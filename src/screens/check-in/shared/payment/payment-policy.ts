import type { CheckIn } from '@/client-library/records';

export const PolicyReqTypes = {
  REQ3Policy: 'REQ3Policy',
  REQ4Policy: 'REQ4Policy',
  REQ5Policy: 'REQ5Policy',
} as const;
export type PolicyReqType = keyof typeof PolicyReqTypes;

interface PaymentSituation {
  /** As the selectors of these names give them. */
  policies: Record<PolicyReqType, CheckIn['policies']>;
  /** The chosen card is one. */
  isDebitCard?: boolean;
  /** The renter pays a part of a company's rental, where that has rules of its own. */
  isCorpPayAltLoc?: boolean;
  /** The chosen card has failed its check. */
  isVriFail?: boolean;
}

/** What the branch asks of this payment. `description` is HTML, empty when the server has no such policy. */
export function determinePaymentPolicy({
  policies,
  isDebitCard,
  isCorpPayAltLoc,
  isVriFail,
}: PaymentSituation): { type: PolicyReqType; description: string } {
  const ofCard = isVriFail && isDebitCard ? PolicyReqTypes.REQ4Policy : PolicyReqTypes.REQ3Policy;
  const type = isCorpPayAltLoc ? PolicyReqTypes.REQ5Policy : ofCard;
  return { type, description: policies[type][0]?.policy_text ?? '' };
}
