import { useEffect, useEffectEvent, useRef } from 'react';

import type { ModalId } from '@/foundation/constants';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { onReturnOfNetwork } from './return-to-app';

/**
 * Runs when a call that has failed could work: the message of it was closed, or the network is back. Ask quietly then
 * for what is still missing, because people have read of the failure already.
 */
export function useTryAgain(
  ask: () => unknown,
  /** Of the call itself: its end is no reason. */
  loader?: ModalId,
): void {
  const tryAgain = useEffectEvent(() => void ask());
  useEffect(() => onReturnOfNetwork(() => tryAgain()), []);

  const modal = useAppSelector(selectModalVisible);
  const lastModal = useRef(modal);
  useEffect(() => {
    const closed = lastModal.current;
    lastModal.current = modal;
    if (closed && closed !== loader && !modal) tryAgain();
  }, [modal, loader]);
}
