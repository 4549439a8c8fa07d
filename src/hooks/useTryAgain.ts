import { useEffect, useEffectEvent, useRef } from 'react';

import { ModalIds } from '@/foundation/constants';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { onReturnOfNetwork } from './return-to-app';

/**
 * Runs when a call that has failed could work: the message of it was closed, or the network is back. Ask quietly then
 * for what is still missing, because people have read of the failure already.
 */
export function useTryAgain(ask: () => unknown): void {
  const tryAgain = useEffectEvent(() => void ask());
  useEffect(() => onReturnOfNetwork(() => tryAgain()), []);

  const modal = useAppSelector(selectModalVisible);
  const lastModal = useRef(modal);
  useEffect(() => {
    const closed = lastModal.current;
    lastModal.current = modal;
    // The end of a call is no reason.
    if (closed && closed !== ModalIds.loadingModal && !modal) tryAgain();
  }, [modal]);
}
