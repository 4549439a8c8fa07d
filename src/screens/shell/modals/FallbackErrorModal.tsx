import { useEffect, useState } from 'react';

import { DefaultErrorModal, type DefaultErrorModalProps } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import type { ErrorMessages } from './error-messages';
import { styles } from './styles';

export interface FallbackErrorModalProps
  extends Omit<DefaultErrorModalProps, 'errorMessage' | 'onPressButton'> {
  /** Tells what went wrong, before the modal shows. */
  errorDataSubscription: ErrorMessages;
}

/** For errors that no screen takes care of. */
export function FallbackErrorModal({
  errorDataSubscription,
  modalId = ModalIds.mainFallbackErrorModal,
  containerStyle,
  ...props
}: FallbackErrorModalProps) {
  const [message, setMessage] = useState<string>();
  useEffect(() => errorDataSubscription.subscribe(setMessage), [errorDataSubscription]);

  return (
    <DefaultErrorModal
      {...props}
      containerStyle={[styles.wholeScreen, containerStyle]}
      modalId={modalId}
      errorMessage={message}
    />
  );
}
