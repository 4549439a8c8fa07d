/*
 * Asks the same question as AbandonModal, with other texts and a phone number that can be pressed.
 * The text comes from its hook in two parts, the words and the number; leaving, staying and
 * closing are left to the caller.
 */
import { StyleSheet } from 'react-native';

import { Modal, TextButton } from '@/design-system';
import { tx } from '@/localization';
import type { AbandonModalProps } from './AbandonModal';
import { usePostCheckinExitModal } from './usePostCheckinExitModal';

/**
 * Builds on the props of AbandonModal, so that ConfirmationModal can hand the same set to either
 * one.
 */
interface PostCheckinExitModalProps extends AbandonModalProps {
  trackCallUsAction?: string;
}

/** Asks before somebody leaves the change of a check-in, and names whom to call. */
export function PostCheckinExitModal({
  id,
  isLoading,
  onClose,
  onAbandonPress,
  onResumePress,
  trackCallUsAction,
}: PostCheckinExitModalProps) {
  const { splitText, handlePressPhone } = usePostCheckinExitModal({ trackCallUsAction });
  // Either part may be missing: without a number the description stands alone, with no button.
  const [text, phone] = splitText;
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onClose} />
      <Modal.Title closeIcon title={tx('post_checkin_exit_without_modifying_modal_title')} />
      <Modal.Description title={text?.trim()}>
        {phone ? (
          <TextButton title={phone} underlined style={styles.phone} onPress={handlePressPhone} />
        ) : null}
      </Modal.Description>
      <Modal.Button
        label={tx('post_checkin_exit_without_modifying_modal_cta1')}
        loading={isLoading}
        onPress={onAbandonPress}
      />
      <Modal.Button
        variant="secondary"
        label={tx('post_checkin_exit_without_modifying_modal_cta2')}
        disabled={isLoading}
        onPress={onResumePress}
      />
    </Modal.Root>
  );
}

/**
 * Keeps the button as wide as the number instead of stretching it across the column.
 */
const styles = StyleSheet.create({ phone: { alignSelf: 'flex-start' } });
