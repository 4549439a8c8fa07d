/*
 * Lays out the modal that asks for an e-mail address: a header with a close icon, a body with the
 * field, and a footer with two buttons. It keeps no state of its own. The typed text lives in the
 * form behind `control`, while the message, the loading state and what each press does come in as
 * props, which fit what `useDuplicateEmailModal` returns.
 */
import { Controller, type Control } from 'react-hook-form';

import { Button } from '@/design-system/components/button';
import { Modal } from '@/design-system/components/modal';
import { TextInput } from '@/design-system/components/text-input';
import { Spacing } from '@/design-system/theme';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

export interface EmailForm {
  email: string;
}

interface DuplicateEmailModalProps {
  modalId: ModalId;
  /**
   * Runs for the close icon and for the second button alike, so both count as putting the question
   * off.
   */
  onDismissModal: () => void;
  /**
   * The field shows this text and not the error of the form. An empty field that fails the
   * `required` rule therefore stays without words unless the caller sets some.
   */
  emailErrorMessage: string;
  control: Control<EmailForm>;
  /**
   * While true, the save button is disabled whatever `disabled` says, and `onDisabledPress` is
   * taken away. A press then neither saves twice nor calls a good address invalid.
   */
  isEmailUpdateLoading: boolean;
  /** The save button then runs `onDisabledPress`. */
  disabled: boolean;
  handleSubmit: () => void;
  onDisabledPress: () => void;
}

/** Asks a member for another e-mail address. */
export function DuplicateEmailModal({
  modalId,
  onDismissModal,
  emailErrorMessage,
  control,
  isEmailUpdateLoading,
  disabled,
  handleSubmit,
  onDisabledPress,
}: DuplicateEmailModalProps) {
  return (
    <Modal.Root
      id={modalId}
      maxHeight="90%"
      hasField
      header={
        <>
          <Modal.Close onPress={onDismissModal} />
          <Modal.Title closeIcon title={tx('email_required_modal_title')} />
        </>
      }
      body={
        <>
          <Modal.Description title={tx('email_required_modal_text1')} />
          <Modal.Description title={tx('email_required_modal_text2')} />
          <Controller
            control={control}
            name="email"
            rules={{ required: true }}
            render={({ field }) => (
              <TextInput
                ref={field.ref}
                label={tx('email_required_modal_email_field_label')}
                value={field.value}
                onChangeText={field.onChange}
                onBlur={field.onBlur}
                errorMessage={emailErrorMessage}
                maxLength={80}
                autoCapitalize="none"
                autoComplete="email"
                keyboardType="email-address"
                returnKeyType="done"
                containerStyle={{ marginBottom: Spacing.xxSmall }}
                testID="dupeEmailModal"
              />
            )}
          />
        </>
      }
      footer={
        <>
          <Button
            width="100%"
            containerStyle={{ marginBottom: Spacing.xxSmall }}
            label={tx('email_required_modal_save_cta')}
            disabled={disabled || isEmailUpdateLoading}
            loading={isEmailUpdateLoading}
            onPress={handleSubmit}
            onDisabledPress={isEmailUpdateLoading ? undefined : onDisabledPress}
          />
          <Button
            width="100%"
            variant="secondary"
            label={tx('email_required_modal_remind_cta')}
            onPress={onDismissModal}
          />
        </>
      }
    />
  );
}
