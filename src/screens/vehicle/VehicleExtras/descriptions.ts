/*
 * Chooses between a fixed, translated text and the description passed in, once for the short form
 * and once for the long one.
 */
import { removeHtmlTag } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';

/** In the United States the law wants these texts, whatever the server says. By the code of the policy. */
const textsInUS: Partial<Record<string, { short: TextKey; long: TextKey }>> = {
  CDW: { short: 'reservation_extras_CDW_short_description', long: 'reservation_extras_CDW_long_Desc' },
  PEC: { short: 'reservation_extras_PEC_short_description', long: 'reservation_extras_PEC_long_description' },
  RAP: { short: 'reservation_extras_RAP_short_description', long: 'reservation_extras_RAP_long_description' },
  SLP: { short: 'reservation_extras_SLP_short_description', long: 'reservation_extras_SLP_long_description' },
};

/** Plain text. */
export function getShortDescription(
  policyCode: string | undefined,
  isUSReservation: boolean,
  description = '',
): string {
  // For a US reservation "CDW" finds the fixed text. A missing or unlisted code finds none, and
  // the description is used with its tags removed, as it is for reservations elsewhere.
  const texts = isUSReservation ? textsInUS[policyCode ?? ''] : undefined;
  return texts ? tx(texts.short) : removeHtmlTag(description);
}

/** HTML. */
export function getLongDescription(
  policyCode: string | undefined,
  isUSReservation: boolean,
  description = '',
): string {
  // Chooses like getShortDescription but keeps the tags, so the result needs a view that renders
  // HTML.
  const texts = isUSReservation ? textsInUS[policyCode ?? ''] : undefined;
  return texts ? tx(texts.long) : description;
}
