import Constants from 'expo-constants';

/** The app's page in the store, where people rate and update it; null when the build names none. */
export function getStorePageUrl(): string | null {
  return Constants.expoConfig?.android?.playStoreUrl ?? null;
}
