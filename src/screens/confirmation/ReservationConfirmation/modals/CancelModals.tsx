/*
 * Holds the two questions asked before a booking is cancelled, one for a booking that is not
 * prepaid and one that shows the money involved. Both read their details from the state and leave
 * the cancelling itself to the parent's onCancelReservation. Their buttons, close icons and the
 * link to the terms go through hideThen, so the open modal is hidden before the next step runs.
 */
import { StyleSheet, View } from 'react-native';

import { LabelledAmount } from '@/components/RentalCost/LabelledAmount';
import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, IconSize, Spacing, Strokes } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import {
  selectContractDetails,
  selectReservationCancelFeeDetails,
  selectThirdPartyEmailNotify,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** Hides the modal before it does anything: that may show a modal of its own. */
const hideThen = (id: ModalId, next?: () => void) => () => {
  hideModalIfShown(id);
  // Without a next step the press just closes the modal, which is what the close icon and the
  // button to keep the booking need.
  next?.();
};

/** Asks before a booking is cancelled that costs nothing yet. */
export function CancelReservationModal({ onCancelReservation }: { onCancelReservation: () => void }) {
  const id = ModalIds.cancelReservation;
  // Adds a paragraph with an envelope icon that names the contract; without the flag the modal
  // shows the plain question only.
  const isCompanyTold = useAppSelector(selectThirdPartyEmailNotify);
  // The empty default gives the text a string to fill in when the contract has no name.
  const { contract_name = '' } = useAppSelector(selectContractDetails);
  return (
    <Modal.Root id={id} testID={id}>
      <Modal.Close onPress={hideThen(id)} />
      <Modal.Title closeIcon title={tx('confirmation_cancel_reservation_title')} />
      <Modal.Description title={tx('reservation_confirmation_cancel_title')} />
      {isCompanyTold && (
        <Modal.Description
          leftIconProps={{ name: 'envelope', size: IconSize.large, color: Colors.primary1 }}
          title={tx('confirmation_cancel_contract_details', null, { contract_name }, true)}
        />
      )}
      <Modal.Button
        label={tx('confirmation_cancel_contract_yes_button_title')}
        onPress={hideThen(id, onCancelReservation)}
      />
      <Modal.Button
        variant="secondary"
        label={tx('confirmation_cancel_contract_no_button_title')}
        onPress={hideThen(id)}
      />
    </Modal.Root>
  );
}

interface ConfirmCancelPrepayModalProps {
  /**
   * Runs after the modal is hidden, so it can show a modal of its own.
   */
  onCancelReservation: () => void;
  onPressTerms: () => void;
}

/** Says what comes back before a paid booking is cancelled. */
export function ConfirmCancelPrepayModal({
  onCancelReservation,
  onPressTerms,
}: ConfirmCancelPrepayModalProps) {
  const id = ModalIds.confirmCancelPrepay;
  // An empty refund hides the fee, the line and the refund together, and the original amount falls
  // back to what was paid. With original and refund both empty and $200 paid, one row shows $200.
  // With $200, a $50 fee and a $150 refund, all three rows appear.
  const { cancelationOriginalAmount, cancelationFeeAmount, cancelationRefundedAmount } = useAppSelector(
    selectReservationCancelFeeDetails,
  );
  // Right after the booking the server names no fee yet. What comes back is not known then.
  const { formattedPaidAmount = '' } = useAppSelector(selectReservationSession);
  // Placed inside the translated sentence under the name "terms", so a translation can put the
  // link where its word order needs it. Following the link closes the question without cancelling
  // anything.
  const terms = <TextLink text={tx('general_prepay_policies')} onClick={hideThen(id, onPressTerms)} />;
  return (
    // Fee and refund have to be in sight on a small phone too.
    <Modal.Root id={id} maxHeight="90%">
      <Modal.Close onPress={hideThen(id)} />
      <Modal.Title closeIcon title={tx('reservation_cancel_message_title')} />
      <Text>{txWithComponents('reservation_cancel_message_details', null, { terms })}</Text>
      <View style={styles.amounts}>
        <LabelledAmount
          label={tx('reservation_cancel_original_amount')}
          amount={cancelationOriginalAmount || formattedPaidAmount}
        />
        {cancelationRefundedAmount !== '' && (
          <>
            <LabelledAmount label={tx('reservation_cancel_cancelation_fee')} amount={cancelationFeeAmount} />
            <View style={styles.line} />
            <LabelledAmount
              label={tx('reservation_cancel_refunded_amount')}
              amount={cancelationRefundedAmount}
            />
          </>
        )}
      </View>
      <Modal.Button
        label={tx('reservation_cancel_confirmation_message')}
        onPress={hideThen(id, onCancelReservation)}
      />
      <Modal.Button
        variant="secondary"
        label={tx('reservation_cancel_dismiss_message')}
        onPress={hideThen(id)}
      />
    </Modal.Root>
  );
}

const styles = StyleSheet.create({
  amounts: { marginVertical: Spacing.xxSmall },
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
});
