// Filled next.
import { tx } from '@/localization';
import { showDialog } from '@/platform/dialogs';
import { canOpenLink, openLink } from '@/platform/links';
import { kmLog, LogType } from './log';
import { unfilled } from './unfilled';

/** Hands an address to the phone. When no app can open it, a dialog with the title says so. It never fails. */
export async function openUrl(url: string, alertTitle: string = tx('error_generic_title')): Promise<void> {
  try {
    if (!(await canOpenLink(url))) return showDialog({ title: alertTitle });
    await openLink(url);
    kmLog(LogType.Link, 'open:', url);
  } catch (error) {
    kmLog(LogType.Link, 'error:', error instanceof Error ? error.message : String(error));
  }
}

// Handlers for a press:
export const dialNumber = (phoneNumber: string) => () => openUrl(`tel:${phoneNumber}`);
export const openExternalLink = (url: string) => () => openUrl(url);
export const openKPlusLink = (page: string) => () => openUrl(getKPlusLink(page));

/** A page of the brand's web site in the user's language. */
export const getKPlusLink: (page: string) => string = unfilled();
