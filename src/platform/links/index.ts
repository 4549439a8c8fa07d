import { Linking } from 'react-native';

/** Whether the phone has an app for the address. */
export function canOpenLink(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}

/** Leaves for the app that belongs to the address. Fails when there is none. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Opens this app's page in the phone's settings. */
export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}
