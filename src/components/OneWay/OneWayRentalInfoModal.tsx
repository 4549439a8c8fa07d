import type { ModalId } from '@/foundation/constants';

/** Codes of branch policies. */
export const Policies = {
  /** On returns to another branch. */
  ONE_WAY_RENTAL_INFO: 'DROP',
} as const;

export interface OneWayRentalInfoModalProps {
  /** "oneWayRentalInfo" when absent. */
  modalId?: ModalId;
  /** The branch whose policy it shows. Without one it explains one-way trips in general. */
  locationId?: string;
  /** Code of that policy. */
  code: string;
}

/** What a branch says about one-way trips. */
export function OneWayRentalInfoModal(_props: OneWayRentalInfoModalProps) {
  return null;
}
