import config from '../../../app.json';

const { playStoreUrl }: { playStoreUrl?: string } = config.expo.android;

/** The app's page in the store, where people rate and update it; null when the build names none. */
export function getStorePageUrl(): string | null {
  return playStoreUrl ?? null;
}
