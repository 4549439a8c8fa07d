import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';

import { trackActionForModal, trackStateForModal } from '@/analytics';
import { hideModalIfShown } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { coverScreen } from '../modal-aware-view';
import type { ModalBodyProps } from './ModalBody';
import { useBackdropOverHeader } from './ScreensWithHeader';

type ModalSettings = Required<
  Pick<ModalBodyProps, 'id' | 'forceVisible' | 'dismissOnNavigation' | 'backgroundColor'>
>;

/** Whether the modal shows. Reports each showing, and hides the modal when its screen is left. */
export function useModalBody({
  id,
  forceVisible,
  dismissOnNavigation,
  backgroundColor,
}: ModalSettings): boolean {
  const isVisible = useAppSelector(state => id !== '' && selectModalVisible(state) === id);
  const isShown = forceVisible || isVisible;
  const isScreenFocused = useIsFocused();

  const leave = useEffectEvent(() => {
    if (dismissOnNavigation && id !== '') hideModalIfShown(id);
  });
  // The router's own event would come too late: the next screen may have shown its modal of this id by then.
  useEffect(() => (isScreenFocused ? () => leave() : undefined), [isScreenFocused]);

  const isInFront = isShown && isScreenFocused;
  useEffect(() => (isInFront ? coverScreen() : undefined), [isInFront]);
  useEffect(() => {
    // It stays open otherwise, and would cover the buttons.
    if (isInFront) Keyboard.dismiss();
  }, [isInFront]);
  useBackdropOverHeader(isInFront, backgroundColor);
  useEffect(() => {
    if (!isInFront || id === '') return;
    trackActionForModal(id);
    trackStateForModal(id);
  }, [id, isInFront]);

  return isShown;
}
