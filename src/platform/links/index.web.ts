import { readPhone, reportCall } from '../simulated-phone';

export async function canOpenLink(url: string): Promise<boolean> {
  return !readPhone('links').cannotOpen.some(beginning => url.startsWith(beginning));
}

// The page stays where it is: a phone opens links in other apps.
export async function openLink(url: string): Promise<void> {
  if (!(await canOpenLink(url))) throw new Error(`No app can open ${url}.`);
  reportCall('links', 'open', { url });
}

export async function openAppSettings(): Promise<void> {
  reportCall('links', 'open', { url: 'app-settings:' });
}
