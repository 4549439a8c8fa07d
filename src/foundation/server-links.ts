import { tx } from '@/localization';
import { showDialog } from '@/platform/dialogs';
import { openUrl } from './links';
import { kmLog, LogType } from './log';

/** Any other scheme could start something in an app that nobody asked for. */
const schemes = /^(https?|mailto|tel):/i;

/** Whether an address in a text of the server may open. */
export const isServerLink = (address: string): boolean => schemes.test(address);

/** Hands such an address to the phone. All others get the dialog of a link that no app can open. */
export async function openServerLink(address: string): Promise<void> {
  if (isServerLink(address)) return openUrl(address);
  kmLog(LogType.Link, 'refused:', address);
  showDialog({ title: tx('error_generic_title') });
}
