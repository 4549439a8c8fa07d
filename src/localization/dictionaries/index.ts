import type { KeyOf, Texts } from '../i18n';
import type { BritishKey } from './en_GB';
import type { sections as unshownSections } from './unshown';

export type TextKey = BritishKey | KeyOf<(typeof unshownSections)[number]>;

/** The texts of one language and region, as the server sends them and as the app brings them along. */
export interface Dictionary {
  /** What went wrong at the server; empty in every dictionary that can be used. */
  messages: readonly unknown[];
  version: string | number;
  display_detail_map: Texts;
}

const version = '43';

// A dictionary is put together from these parts, later ones winning. Each part is loaded only when it is asked for:
// the browser then fetches a file of its own, the phone reads it from the app's bundle.
// They hand out their sections as they are: copying all those texts takes a phone a while, so it happens only once.
type Part = () => Promise<{ sections: readonly Texts[] }>;
const unshown: Part = () => import('./unshown');
const british: Part = () => import('./en_GB');
const american: Part = () => import('./en_US');
const spanish: Part = () => import('./es_ES');
const french: Part = () => import('./fr_FR');

const parts = {
  de_DE: [unshown, () => import('./de_DE')],
  en_US: [unshown, british, american],
  en_GB: [unshown, british],
  en_CA: [unshown, british, american, () => import('./en_CA')],
  en_ES: [unshown, british],
  en_FR: [unshown, british],
  en_DE: [unshown, british],
  es_ES: [unshown, spanish],
  es_US: [unshown, spanish, () => import('./es_US')],
  fr_FR: [unshown, french],
  fr_CA: [unshown, french, () => import('./fr_CA')],
} satisfies Record<string, Part[]>;

export type LanguageTag = keyof typeof parts;

export const languageTags = Object.keys(parts) as LanguageTag[];

export async function loadBuiltInDictionary(tag: LanguageTag): Promise<Dictionary> {
  const loaded = await Promise.all(parts[tag].map(load => load()));
  return {
    messages: [],
    version,
    display_detail_map: Object.assign({}, ...loaded.flatMap(({ sections }) => sections)),
  };
}
