import type { ContractDetails } from '@/client-library/records';

export interface LDTPromoSectionProps {
  /** Chosen from the local deals. */
  dealSelected?: Partial<ContractDetails> | null;
  handleOnDealSelectedCancel: () => void;
  promoCode: string;
  onChangePromoCode: (code: string) => void;
  showPromoInput: boolean;
  onShowPromoInput: () => void;
  onHidePromoInput: () => void;
  /** The account in the member's profile; empty when there is none. */
  contractNumber: string;
  /** That account pays. */
  useCID: boolean;
  setUseCID: (isUsed: boolean) => void;
  /** An existing booking is being changed: its contract stays. */
  isModify: boolean;
  /** Of that booking. */
  prepopulatedContract?: Partial<ContractDetails> | null;
}

/** The one discount of a booking: a deal, the member's account, or a code. */
export function LDTPromoSection(_props: LDTPromoSectionProps) {
  return null;
}
