import type { SupportPhoneType } from '@/client-library/records';
import { tx } from '@/localization';
import { showDialog } from '@/platform/dialogs';
import { canOpenLink, openLink } from '@/platform/links';
import { ProdWebUrlConstants } from './constants/web-urls';
import { getLanguageTag } from './locale';
import { kmLog, LogType, reasonOf } from './log';
import { ports } from './ports';

/** While the other app comes up, a second press still reaches this one. */
const DOUBLE_PRESS_MS = 1000;
let last = { url: '', openedAt: 0 };

/** Hands an address to the phone. When no app can open it, a dialog with the title says so. It never fails. */
export async function openUrl(url: string, alertTitle: string = tx('error_generic_title')): Promise<void> {
  const now = Date.now();
  if (url === last.url && Math.abs(now - last.openedAt) < DOUBLE_PRESS_MS) return;
  last = { url, openedAt: now };
  try {
    if (!(await canOpenLink(url))) {
      last = { url: '', openedAt: 0 };
      return showDialog({ title: alertTitle });
    }
    await openLink(url);
    kmLog(LogType.Link, 'open:', url);
  } catch (error) {
    kmLog(LogType.Link, 'error:', reasonOf(error));
  }
}

// Handlers for a press:
/** Without a number it calls the support, whose numbers may not have come yet. Branches without one offer no call. */
export const dialNumber =
  (phoneNumber: string, phoneType: SupportPhoneType = 'CONTACT_US') =>
  async (): Promise<void> =>
    openUrl(`tel:${phoneNumber || (await ports.findSupportNumber(phoneType))}`);
export const openExternalLink = (url: string) => () => openUrl(url);
export const openKPlusLink = (page: string) => () => openUrl(getKPlusLink(page));

/** Languages in which the loyalty pages exist. All others get those of the United States. */
const tagsWithOwnPages = [
  'en_CA',
  'fr_CA',
  'en_FR',
  'fr_FR',
  'de_DE',
  'en_DE',
  'es_ES',
  'en_ES',
  'en_GB',
  'es_US',
] as const;

/** A page of the brand's web site in the user's language. */
export function getKPlusLink(page: string): string {
  const userTag = getLanguageTag();
  return ProdWebUrlConstants[tagsWithOwnPages.find(tag => tag === userTag) ?? 'en_US'] + page;
}
