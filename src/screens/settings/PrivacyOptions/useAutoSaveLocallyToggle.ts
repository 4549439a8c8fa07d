import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { getStorageBoolean, setStorageBoolean } from '@/foundation/storage';
import { showModal } from '@/state/app-slices';

interface StoredSwitch {
  storageKey: string;
  /** While nothing is stored; off when absent. */
  defaultStatus?: boolean;
  /** Why it can't be switched on now. */
  error?: string;
}

/** A switch that the phone remembers. */
export function useAutoSaveLocallyToggle({ storageKey, defaultStatus = false, error }: StoredSwitch) {
  const [toggleStatus, setToggleStatus] = useState(() => getStorageBoolean(storageKey) ?? defaultStatus);

  const setAutoSaveToggle = (isOn: boolean): void => {
    if (isOn && error) return showModal(ModalIds.defaultError, error);
    setToggleStatus(isOn);
    setStorageBoolean(storageKey, isOn);
  };

  return { toggleStatus, setAutoSaveToggle };
}
