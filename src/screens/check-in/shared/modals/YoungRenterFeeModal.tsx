import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Spacing } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { splitOnFirstOccurrence } from '@/foundation/texts';
import { tx } from '@/localization';

export interface YoungRenterFeeModalProps {
  /** "checkInYoungRenterFee" when absent. */
  id?: ModalId;
  /** Hides the modal and tells the server that the fee was seen. */
  handleCloseModal: () => void;
  /** Opens the drawer with the estimated total. `handleCloseModal` follows. */
  onEstimatedTotalPress: () => void;
  /** "£15.00"; empty without one. */
  fee: string;
}

const LINK = '@@SPLIT@@';

/** Tells young drivers of their fee. `useYoungRenterFee` gives all of its properties. */
export function YoungRenterFeeModal({
  id = ModalIds.checkInYoungRenterFee,
  handleCloseModal,
  onEstimatedTotalPress,
  fee,
}: YoungRenterFeeModalProps) {
  const message = tx('young_renter_fee_modal_text', null, { fee_total: fee, estimated_total: LINK }, true);
  const [before, after] = splitOnFirstOccurrence(message, LINK);
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={handleCloseModal} />
      <Modal.Title closeIcon title={tx('young_renter_fee_modal_title')} />
      <Text flexStyle={{ marginBottom: Spacing.small }}>
        {/* The server's texts write a new line as "/n". */}
        {before.replaceAll(/\n|\/n/g, '\n\n')}
        <TextLink
          text={tx('young_renter_fee_modal_estimated_total')}
          onClick={() => {
            onEstimatedTotalPress();
            handleCloseModal();
          }}
        />
        {after}
      </Text>
      <Modal.Button label={tx('standard_close_button')} onPress={handleCloseModal} />
    </Modal.Root>
  );
}
