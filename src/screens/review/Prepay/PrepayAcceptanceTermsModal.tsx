/*
 * Holds a draft of the tick while the modal is visible, and enables the button once it is set. The
 * draft starts from isTermsAccepted and returns to it when the modal is hidden, so the caller's
 * value is the lasting record.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { PrepayAcceptanceTerms } from './PrepayAcceptanceTerms';

export const PrepayAcceptanceTermsModalIds = {
  checkbox: 'prepayAcceptanceTermsModalCheckbox',
  continueCta: 'prepayAcceptanceTermsModalContinue',
} as const;

interface PrepayAcceptanceTermsModalProps {
  /** "prepayAcceptanceTerms" when absent. */
  id?: ModalId;
  isTermsAccepted: boolean;
  /** Records that they are accepted, and goes on. */
  onContinue: () => void;
  onPressTerms: () => void;
}

/** Asks for the terms of paying now before going on. */
export function PrepayAcceptanceTermsModal({
  id = ModalIds.prepayAcceptanceTerms,
  isTermsAccepted,
  onContinue,
  onPressTerms,
}: PrepayAcceptanceTermsModalProps) {
  // Compared by id, so another visible modal counts as this one being hidden.
  const isVisible = useAppSelector(state => selectModalVisible(state) === id);
  // The initial value is read on the first render only; the reset below brings in later changes.
  // It runs while rendering, and its comparison stops it after one pass: a draft of true against
  // false becomes false, and then they match.
  const [isTicked, setIsTicked] = useState(isTermsAccepted);
  // Only "Continue" keeps a tick.
  if (!isVisible && isTicked !== isTermsAccepted) setIsTicked(isTermsAccepted);

  const close = () => hideModal(id);
  const tick = () => {
    // isTicked is still the old value here, so only a press that sets the tick is tracked.
    if (!isTicked) trackActionForAdobe({ action: AnalyticsAction.prepayTermsAndConditionsModalCheck });
    setIsTicked(!isTicked);
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('general_prepay_policies')} />
      <Modal.Description title={tx('prepayment_terms_conditional_modal_subtitle')} />
      <PrepayAcceptanceTerms
        testID={PrepayAcceptanceTermsModalIds.checkbox}
        isAccepted={isTicked}
        onPressCheckbox={tick}
        onPressPrepayPolicies={onPressTerms}
        // The card has its own margin.
        style={{ paddingHorizontal: 0 }}
      />
      <Modal.Button
        label={tx('standard_continue_cta')}
        disabled={!isTicked}
        testID={PrepayAcceptanceTermsModalIds.continueCta}
        onPress={() => {
          // Hides the modal before handing over. If onContinue records nothing, the tick is gone
          // the next time it opens.
          close();
          onContinue();
        }}
      />
    </Modal.Root>
  );
}
