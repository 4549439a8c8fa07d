import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { osVersion } from 'expo-device';
import { Appearance, AppState as PhoneAppState, Linking, PixelRatio } from 'react-native';
import type { AppStateStatus } from 'react-native';
import type { AppState } from './types';

export type { AppState } from './types';

/** The version name of the installed app, such as "8.1.0". */
export function getVersion(): string {
  return nativeApplicationVersion ?? '';
}

export function getBuildNumber(): string {
  return nativeBuildVersion ?? '';
}

/** The release of the operating system, such as "14". */
export function getOsRelease(): string {
  return osVersion ?? '';
}

/** How much larger than usual the user reads texts. */
export function getFontScale(): number {
  return PixelRatio.getFontScale();
}

/** The fonts that are installed on the phone. */
export function getSystemFonts(): string[] {
  return Constants.systemFonts;
}

export function getColorScheme(): 'light' | 'dark' {
  return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
}

export function getAppState(): AppState {
  return toAppState(PhoneAppState.currentState);
}

export function onAppStateChange(listener: (state: AppState) => void): () => void {
  const subscription = PhoneAppState.addEventListener('change', state => listener(toAppState(state)));
  return () => subscription.remove();
}

/** The address that started the app, or null. */
export function getLaunchAddress(): Promise<string | null> {
  return Linking.getInitialURL();
}

/**
 * Lets the router start elsewhere than at the address that started the app. `getLaunchAddress` still tells the true one.
 */
export function redirectLaunch(_redirect: (address: string) => string): void {
  // On Android the router asks for itself.
}

/** Hears the addresses that are opened with the app while it runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

// Right after the start the phone may not know the state yet; the app is in front then.
function toAppState(state: AppStateStatus): AppState {
  return state === 'background' || state === 'inactive' ? state : 'active';
}
