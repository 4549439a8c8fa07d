import type { Country } from '@/client-library/records';

export const ITEM_HEIGHT = 50;
export const SECTION_HEADER_HEIGHT = 45;
/** Of a letter at the side. */
export const INDEX_HEIGHT = 18;

/** The countries that begin with one letter. */
export interface CountrySection {
  title: string;
  data: Country[];
}

/** Letters follow each other by their code, so "Å" has a place of its own at the end. */
export function groupCountries(countries: readonly Country[]): CountrySection[] {
  const sections = new Map<string, Country[]>();
  for (const country of countries) {
    const title = country.country_name?.charAt(0).toUpperCase();
    // Nobody could choose one without a name.
    if (!title) continue;
    const section = sections.get(title);
    if (section) section.push(country);
    else sections.set(title, [country]);
  }
  const { compare } = new Intl.Collator();
  for (const section of sections.values()) section.sort((a, b) => compare(a.country_name, b.country_name));
  const list = Array.from(sections, ([title, data]) => ({ title, data }));
  list.sort((a, b) => (a.title < b.title ? -1 : 1));
  return list;
}

/** Where a section stands in the list. Rows grow with the phone's text size. */
export function sectionLayout(sections: readonly CountrySection[], index: number, textScale: number) {
  const lengthOf = (section?: CountrySection) =>
    section ? (SECTION_HEADER_HEIGHT + ITEM_HEIGHT * section.data.length) * textScale : 0;
  const offset = sections.slice(0, index).reduce((sum, section) => sum + lengthOf(section), 0);
  return { length: lengthOf(sections[index]), offset, index };
}
