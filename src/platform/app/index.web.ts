import { Dimensions, type ScaledSize } from 'react-native';

import { onPhoneEvent, readPhone } from '../simulated-phone';
import type { AppState } from './types';

export type { AppState } from './types';

// Every page load is a start of the app with the page's address. The router changes it soon after.
const launchAddress = window.location.href;

const stateListeners = new Set<(state: AppState) => void>();
let appState = stateOfPage();

export function getVersion(): string {
  return readPhone('app').version;
}

export function getBuildNumber(): string {
  return readPhone('app').build;
}

export function getOsRelease(): string {
  return readPhone('app').osRelease;
}

export function getFontScale(): number {
  return readPhone('app').fontScale;
}

/** A page can't know them. */
export function getSystemFonts(): string[] {
  return [];
}

export function getColorScheme(): 'light' | 'dark' {
  return readPhone('app').colorScheme;
}

export function getAppState(): AppState {
  return appState;
}

export function onAppStateChange(listener: (state: AppState) => void): () => void {
  const entry = (state: AppState) => listener(state);
  stateListeners.add(entry);
  return () => void stateListeners.delete(entry);
}

export async function getLaunchAddress(): Promise<string | null> {
  return launchAddress;
}

export function redirectLaunch(redirect: (address: string) => string): void {
  const address = redirect(launchAddress);
  if (address !== launchAddress) window.history.replaceState(window.history.state, '', address);
}

export function onLink(listener: (url: string) => void): () => void {
  return onPhoneEvent('app', 'link', ({ url }) => listener(url));
}

/** In a browser the framework takes the text for as large as ever, and begins anew whenever the page changes its size. */
function noteFontScale({ window }: { window: ScaledSize }): void {
  window.fontScale = getFontScale();
}

function stateOfPage(): AppState {
  return document.visibilityState === 'visible' ? 'active' : 'background';
}

function takeState(state: AppState): void {
  if (state === appState) return;
  appState = state;
  stateListeners.forEach(listener => listener(state));
}

document.addEventListener('visibilitychange', () => takeState(stateOfPage()));
onPhoneEvent('app', 'state', ({ value }) => takeState(value));
noteFontScale({ window: Dimensions.get('window') });
Dimensions.addEventListener('change', noteFontScale);
