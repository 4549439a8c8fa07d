/*
 * Asks the renter to confirm an adaptive driving device, in one of two wordings. With
 * limitedAdvanceNotice the title changes and the body gains an instruction to call, built by
 * CallInstruction around a number that can be tapped. The modal changes no extras itself:
 * accepting, declining and closing go to the three callbacks of its parent.
 */
import { StyleSheet } from 'react-native';

import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { useLocationSupportContact } from '@/hooks/useLocationSupportContact';
import { tx, txWithComponents } from '@/localization';
import { tovoFetchingReservationExtraUpdates } from '@/state/selectors/fetching-status';
import { useAppSelector } from '@/state/use-app-selector';

interface AdaptiveEquipmentModalProps {
  onEquipmentSelect: () => void;
  /**
   * Separate from onClose, so the parent can tell the cancel button from the close control.
   */
  onEquipmentNotSelect: () => void;
  onClose: () => void;
  /** The trip begins so soon that the renter has to call. */
  limitedAdvanceNotice?: boolean;
  equipmentSelectTestID?: string;
}

/** Asks before a device is chosen that an installer has to fit to the car. */
export function AdaptiveEquipmentModal({
  onEquipmentSelect,
  onEquipmentNotSelect,
  onClose,
  limitedAdvanceNotice = false,
  equipmentSelectTestID,
}: AdaptiveEquipmentModalProps) {
  // Hooks can't be called conditionally, so the number is looked up even when the wording doesn't
  // use it.
  const phoneNumber = useLocationSupportContact('DISABILITIES', 'PICK_UP');
  // Puts the accept button into its loading state while an update of the extras is under way.
  const isUpdating = useAppSelector(tovoFetchingReservationExtraUpdates);
  // Shared by both bodies. Its key, item, has to match the placeholder in the translated texts,
  // and so does call_instruction.
  const item = <Text variant="bodySmBold">{tx('extras_adaptive_driving_device')}</Text>;
  return (
    <Modal.Root id={ModalIds.extrasAdaptiveEquipmentSelection} maxHeight="90%">
      <Modal.Close onPress={onClose} />
      <Modal.Title
        closeIcon
        title={tx(
          limitedAdvanceNotice
            ? 'extras_ada_limited_advance_notice_modal_title'
            : 'extras_adaptive_equipment_modal_title',
        )}
      />
      <Text variant="bodySm" flexStyle={styles.text}>
        {limitedAdvanceNotice
          ? txWithComponents('extras_ada_limited_advance_notice_modal_body', null, {
              item,
              call_instruction: <CallInstruction phoneNumber={phoneNumber} />,
            })
          : txWithComponents('extras_adaptive_equipment_modal_description_new', null, { item })}
      </Text>
      <Modal.Button
        label={tx('extras_adaptive_equipment_modal_continue')}
        loading={isUpdating}
        onPress={onEquipmentSelect}
        testID={equipmentSelectTestID}
      />
      <Modal.Button
        variant="secondary"
        label={tx('extras_adaptive_equipment_modal_cancel')}
        onPress={onEquipmentNotSelect}
      />
    </Modal.Root>
  );
}

/**
 * A text nested in the body's text, so the instruction flows on within the same paragraph.
 */
function CallInstruction({ phoneNumber }: { phoneNumber: string }) {
  // The name in snake case is the placeholder's key, passed on in shorthand. dialNumber is called
  // during rendering, and what it returns is the click handler.
  const phone_number = <TextLink variant="bodySmBold" text={phoneNumber} onClick={dialNumber(phoneNumber)} />;
  return (
    <Text variant="bodySmBold">
      {txWithComponents('extras_ada_limited_advance_notice_modal_body_call', null, { phone_number })}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { paddingBottom: Padding.small } });
