import type { BrandCode } from '@/client-library/records';
import type { ModalId } from '@/foundation/constants';

export const testIds = {
  close: 'offBrandModalClose',
  continueCta: 'offBrandModalContinueCta',
  cancelCta: 'offBrandModalCancelCta',
} as const;

export interface OffBrandModalProps {
  /** "offBrandAlert" when absent. */
  modalId?: ModalId;
  brandType: BrandCode;
}

/** Asks before a branch of a partner opens that partner's site in the browser. */
export function OffBrandModal(_props: OffBrandModalProps) {
  return null;
}
