// Filled next.
import { useForm, type Control } from 'react-hook-form';

import type { ModalId } from '@/foundation/constants';

export interface EmailForm {
  email: string;
}

export interface DuplicateEmailModalProps {
  modalId: ModalId;
  onDismissModal: () => void;
  emailErrorMessage: string;
  control: Control<EmailForm>;
  isEmailUpdateLoading: boolean;
  /** The save button then runs `onDisabledPress`. */
  disabled: boolean;
  handleSubmit: () => void;
  onDisabledPress: () => void;
}

/** Asks a member for another e-mail address. */
export function DuplicateEmailModal(_props: DuplicateEmailModalProps) {
  return null;
}

/** Only the dashboard says what comes next. */
export function useDuplicateEmailModal(_next?: {
  hasDnrError: boolean;
  setShowDealsModal?: (isShown: boolean) => void;
}) {
  const { control } = useForm<EmailForm>({ defaultValues: { email: '' } });
  return {
    control,
    disabledCTA: true,
    onDisabledPress: (): void => {},
    handleSubmit: (): void => {},
    handleCloseDupeEmailModal: async (_modalId: ModalId): Promise<void> => {},
    emailErrorMessage: '',
    isEmailUpdateLoading: false,
  };
}
