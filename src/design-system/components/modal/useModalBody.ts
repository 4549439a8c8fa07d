import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import { trackActionForModal, trackStateForModal } from '@/analytics';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import type { ModalBodyProps } from './ModalBody';

type ModalSettings = Required<Pick<ModalBodyProps, 'id' | 'forceVisible' | 'dismissOnNavigation'>>;

/** Whether the modal shows. Reports each showing, and hides the modal when its screen is left. */
export function useModalBody({ id, forceVisible, dismissOnNavigation }: ModalSettings): boolean {
  const isVisible = useAppSelector(state => id !== '' && selectModalVisible(state) === id);
  const isShown = forceVisible || isVisible;

  const idToDismiss = useRef<typeof id>('');
  useEffect(() => {
    idToDismiss.current = dismissOnNavigation ? id : '';
  }, [id, dismissOnNavigation]);

  const [isScreenFocused, setIsScreenFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsScreenFocused(true);
      return () => {
        setIsScreenFocused(false);
        // The screen may have shown another modal since it was last drawn.
        const leaving = idToDismiss.current;
        if (leaving !== '' && selectModalVisible(globalState()) === leaving) hideModal(leaving);
      };
    }, []),
  );

  useEffect(() => {
    if (!isShown || !isScreenFocused || id === '') return;
    trackActionForModal(id);
    trackStateForModal(id);
  }, [id, isShown, isScreenFocused]);

  return isShown;
}
