import { openStore } from '@/platform/storage';

/** `kapp` holds what the app remembers, `language` the texts that were downloaded last. `secure` is unused. */
export const StorageInstanceKey = { kapp: 'kapp', secure: 'secure', language: 'language' } as const;

export type StorageInstance = keyof typeof StorageInstanceKey;

export const storageInstances = {
  kapp: openStore(StorageInstanceKey.kapp),
  secure: openStore(StorageInstanceKey.secure),
  language: openStore(StorageInstanceKey.language),
};
