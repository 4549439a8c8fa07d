import { Modal, Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const OneWayInvalidComboTestIds = {
  firstCta: 'oneWayInvalidComboModalFirstCta',
  secondCta: 'oneWayInvalidComboModalSecondCta',
} as const;

interface OneWayInvalidComboModalProps {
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
export function OneWayInvalidComboModal({
  pickupLocation,
  returnLocation,
  ctaLabel = tx('one_way_not_eligible_modal_change_pickup_cta'),
  onNewReturnLocationPress,
  onChangePickupLocationPress,
  modalId = ModalIds.oneWayInvalidCombination,
}: OneWayInvalidComboModalProps) {
  const close = () => hideModal(modalId);
  const closeAnd = (goOn: () => void) => () => {
    close();
    goOn();
  };
  return (
    <Modal.Root id={modalId}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('one_way_not_eligible_modal_title')} />
      <Text flexStyle={paragraph}>
        {txWithComponents('one_way_not_eligible_modal_body1', null, {
          pickup_location: bold(pickupLocation),
          return_location: bold(returnLocation),
        })}
      </Text>
      <Text flexStyle={paragraph}>
        {txWithComponents('one_way_not_eligible_modal_body2', null, {
          and_or_label: bold(tx('one_way_not_eligible_and_or_label')),
        })}
      </Text>
      <Modal.Button
        label={tx('one_way_not_eligible_modal_search_return_cta')}
        onPress={closeAnd(onNewReturnLocationPress)}
        testID={OneWayInvalidComboTestIds.firstCta}
      />
      <Modal.Button
        variant="secondary"
        label={ctaLabel}
        onPress={closeAnd(onChangePickupLocationPress)}
        testID={OneWayInvalidComboTestIds.secondCta}
      />
    </Modal.Root>
  );
}

const bold = (text: string) => <Text variant="bodyBold">{text}</Text>;

const paragraph = { marginBottom: Spacing.small };
