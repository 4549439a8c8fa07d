import { useLayoutEffect, useState } from 'react';

import {
  getStorageBoolean,
  getStorageString,
  removeFromStorage,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';

interface SaveLocallySettings {
  /** Keeps the tick itself on the phone, where other screens may change it. Without it the tick ends with the screen. */
  checkboxStorageKey?: string;
  /** Where the value is kept, as JSON. */
  storageKey: string;
  valueToBeSaved: unknown;
  /** Starts with a tick, whatever was chosen before. */
  isSavedByDefault?: boolean;
}

/** Behind a checkbox that asks whether the phone shall remember something. */
export function useSaveLocallyCheckBox({
  checkboxStorageKey,
  storageKey,
  valueToBeSaved,
  isSavedByDefault = false,
}: SaveLocallySettings) {
  const [isTicked, setIsTicked] = useState(
    () =>
      isSavedByDefault ||
      (checkboxStorageKey
        ? getStorageBoolean(checkboxStorageKey) === true
        : getStorageString(storageKey) !== ''),
  );

  useLayoutEffect(() => {
    if (isSavedByDefault && checkboxStorageKey) setStorageBoolean(checkboxStorageKey, true);
  }, [isSavedByDefault, checkboxStorageKey]);

  return {
    checkStatus: isTicked ? 'checked' : 'unchecked',

    handleSwitchCheckStatus: (): void => {
      if (checkboxStorageKey) setStorageBoolean(checkboxStorageKey, !isTicked);
      setIsTicked(!isTicked);
    },

    /** Saves the value, or forgets the one that was saved. */
    handleSaveLocally: (): void => {
      const saves = checkboxStorageKey ? getStorageBoolean(checkboxStorageKey) : isTicked;
      if (saves) setStorageString(storageKey, JSON.stringify(valueToBeSaved));
      else removeFromStorage(storageKey);
    },
  } as const;
}
