import { isRecord } from '@/foundation/json';
import { getLanguageTag } from '@/foundation/locale';

/** A text in the user's language, else in American English, else in the first that it has. */
export function textForUser(texts: unknown): string {
  // Their editors can also give one text for all.
  if (!isRecord(texts)) return typeof texts === 'string' ? texts : '';
  const text = texts[getLanguageTag()] || texts.en_US || Object.values(texts)[0];
  return typeof text === 'string' ? text : '';
}
