import type { ModalId } from '@/foundation/constants';

export const OneWayInvalidComboTestIds = {
  firstCta: 'oneWayInvalidComboModalFirstCta',
  secondCta: 'oneWayInvalidComboModalSecondCta',
} as const;

export interface OneWayInvalidComboModalProps {
  /** Name of the branch; empty while it isn't known. */
  pickupLocation: string;
  returnLocation: string;
  /** Of the second button; "Change pick-up location" when absent. */
  ctaLabel?: string;
  /** Runs once the modal is hidden, as the other. */
  onNewReturnLocationPress: () => void;
  onChangePickupLocationPress: () => void;
  /** "oneWayInvalidCombination" when absent. */
  modalId?: ModalId;
}

/** Tells that nobody can drive from the one branch to the other, and offers to change either. */
export function OneWayInvalidComboModal(_props: OneWayInvalidComboModalProps) {
  return null;
}
