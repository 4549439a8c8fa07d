/*
 * Explains paying with points in a modal whose translated message has the member's points set in
 * bold. The caller gives the modal its id, and both the close icon and the button at the bottom
 * just hide it: nothing is redeemed here.
 */
import { StyleSheet } from 'react-native';

import { Modal, Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import type { ModalId } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectLoyaltyPointsText } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';

/** Invites a member to pay days with points, by the button of the banner. */
export function RedeemPointsModal({ modalId }: { modalId: ModalId }) {
  // The text goes into the message as the selector gives it; no formatting happens here.
  const points = useAppSelector(selectLoyaltyPointsText);
  // Modal.Root and hideModal get the same id, so a change to one has to reach the other.
  const hide = () => hideModal(modalId);
  return (
    <Modal.Root id={modalId} maxHeight="80%">
      <Modal.Close onPress={hide} />
      <Modal.Title closeIcon title={tx('redemption_redeem_points_modal_sub_title')} />
      <Text flexStyle={styles.message}>
        {txWithComponents('redemption_redeem_points_modal_message', null, {
          points: <Text variant="bodyBold">{points}</Text>,
          brandname: <Text variant="bodyBold">{tx('redemption_redeem_points_brandname')}</Text>,
          redeempoints: <Text variant="bodyBold">{tx('redemption_redeem_points_modal_veh_class_cta')}</Text>,
        })}
      </Text>
      <Modal.Button label={tx('redemption_redeem_points_modal_close_cta')} onPress={hide} />
    </Modal.Root>
  );
}

const styles = StyleSheet.create({ message: { marginBottom: Spacing.small } });
