import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the start picture up until `hideSplash`, which then fades it out. */
export function holdSplash(fadeMs: number): void {
  // It fails only when the picture is gone already, as after a reload while developing.
  preventAutoHideAsync().catch(() => undefined);
  setOptions({ fade: true, duration: fadeMs });
}

export function hideSplash(): void {
  hide();
}
