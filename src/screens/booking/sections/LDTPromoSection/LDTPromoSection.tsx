/*
 * Chooses what stands in the discount part of the booking. A contract or deal that is already
 * fixed takes the whole place and returns early; otherwise the account switch, the code field and
 * the button that opens it share the space. The state lives in the parent: presses call back, and
 * the new props decide the next render. The code field and its button never show together, and
 * neither shows while the account is in use.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ContractDetails } from '@/client-library/records';
import { LDTButton } from '@/components/LDTButton/LDTButton';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { LDTAccountToggle } from './LDTAccountToggle';
import { LdtPrepopulatedContract } from './LdtPrepopulatedContract';
import { LdtPromoInput } from './LdtPromoInput';
import { styles } from './styles';

export interface LDTPromoSectionProps {
  /** Chosen from the local deals. */
  dealSelected?: Partial<ContractDetails> | null;
  /**
   * Passed on only for a deal, which makes the deal removable.
   */
  handleOnDealSelectedCancel: () => void;
  promoCode: string;
  onChangePromoCode: (code: string) => void;
  /**
   * Counts only while useCID is false.
   */
  showPromoInput: boolean;
  onShowPromoInput: () => void;
  /**
   * Runs when the code is cleared, after onChangePromoCode has received an empty text.
   */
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
export function LDTPromoSection({
  dealSelected,
  handleOnDealSelectedCancel,
  promoCode,
  onChangePromoCode,
  showPromoInput,
  onShowPromoInput,
  onHidePromoInput,
  contractNumber,
  useCID,
  setUseCID,
  isModify,
  prepopulatedContract,
}: LDTPromoSectionProps) {
  // Must come before the deal: when a booking with Acme Ltd is changed, Acme Ltd shows even if a
  // deal is selected. Without onRemove it cannot be cleared. In a new booking a contract left in
  // this prop is ignored.
  if (isModify && prepopulatedContract) {
    return <LdtPrepopulatedContract contractName={prepopulatedContract.contract_name} />;
  }
  // A deal without a name falls through to the account and the code.
  if (dealSelected?.contract_name) {
    return (
      <LdtPrepopulatedContract
        contractName={dealSelected.contract_name}
        onRemove={handleOnDealSelectedCancel}
      />
    );
  }

  // Shared by the button and by switching the account off, so both ways of opening the field are
  // tracked alike.
  const openInput = () => {
    trackActionForAdobe({ action: AnalyticsAction.contractIdOpen });
    onShowPromoInput();
  };
  const useAccount = (isUsed: boolean) => {
    setUseCID(isUsed);
    // Whoever gives up the account can type a code at once. Switching it on leaves showPromoInput
    // and promoCode untouched; the field goes because useCID is true.
    if (!isUsed) openInput();
    trackActionForAdobe({
      action: isUsed ? AnalyticsAction.contractIdToggleOn : AnalyticsAction.contractIdToggleOff,
    });
  };
  // Label and icon take the same colour, grey when the button is disabled.
  const color = isModify ? Colors.secondary6 : Colors.primary1;
  return (
    <>
      {contractNumber !== '' && (
        <LDTAccountToggle
          contractNumber={contractNumber}
          useCID={useCID}
          handleToggleCID={useAccount}
          isModify={isModify}
        />
      )}
      {!useCID && showPromoInput && (
        <LdtPromoInput value={promoCode} onChangeText={onChangePromoCode} onClear={onHidePromoInput} />
      )}
      {!useCID && !showPromoInput && (
        <LDTButton
          title={tx('reservation_code_input_title')}
          disabled={isModify}
          onPress={openInput}
          borderBottom
          style={styles.button}
          labelColor={color}
          leftIconProps={{ name: 'add', color }}
        />
      )}
    </>
  );
}
