import { useIsFocused } from 'expo-router';

import { ModalIds } from '@/foundation/constants';
import { hideModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { DefaultErrorModal } from '../error-modals/DefaultErrorModal';
import { LoadingModal } from '../loading-modal';

/**
 * The loader of the calls that a screen waits for, and the modal that tells of their failures. The screens below have the
 * same ones, so only that in front draws them.
 */
export function CallModals({ onErrorClosed }: { onErrorClosed?: () => void }) {
  const visible = useAppSelector(selectModalVisible);
  const isInFront = useIsFocused();
  if (!isInFront) return null;
  if (visible === ModalIds.loadingModal) return <LoadingModal />;
  if (visible !== ModalIds.defaultError) return null;

  const close = () => {
    hideModal(ModalIds.defaultError);
    onErrorClosed?.();
  };
  return <DefaultErrorModal onPressClose={close} />;
}
