/*
 * Holds each built-in dictionary to the same keys, to placeholders that callers can fill, and to
 * the wording of its region. The texts are loaded as the app gets them, through
 * `loadBuiltInDictionary`, so what is checked is the finished dictionary and not the files it is
 * put together from. The checks gather offending entries and expect an empty list, so a failure
 * names every key and text at once.
 */
import { languageTags, loadBuiltInDictionary, type LanguageTag, type TextKey } from '.';
import { ownPlaceholders, placeholders } from './placeholders';
import { sections } from './unshown';

/**
 * Sorted, because languages place the same names in a different order. A name used twice counts
 * twice: "#{b} #{a} #{b}" gives a, b, b.
 */
const namesIn = (text: string) => Array.from(text.matchAll(/#\{([^}]+)\}/g), match => match[1]).toSorted();

describe.each(languageTags)('the dictionary of %s', tag => {
  let texts: [TextKey, string][];
  beforeAll(async () => {
    const { display_detail_map } = await loadBuiltInDictionary(tag);
    texts = Object.entries(display_detail_map) as [TextKey, string][];
  });

  it('holds every key', async () => {
    const english = await loadBuiltInDictionary('en_GB');
    // Equal lists rule out both a missing key and one that English doesn't have.
    expect(texts.map(([key]) => key).toSorted()).toEqual(Object.keys(english.display_detail_map).toSorted());
  });

  it('has a text for every key, with the placeholders that callers fill', () => {
    const faults = texts.filter(
      ([key, text]) => text.trim() === '' || namesIn(text).join() !== expectedNames(tag, key).join(),
    );
    expect(faults).toEqual([]);
  });
});

/**
 * A language's own list replaces the common one for that key and isn't added to it. A key in
 * neither list must have no placeholder at all. `toSorted` copies, so the shared lists keep their
 * order.
 */
const expectedNames = (tag: LanguageTag, key: TextKey) =>
  (ownPlaceholders[tag]?.[key] ?? placeholders[key] ?? []).toSorted();

it('gives English readers in Germany the texts of those in Spain', async () => {
  expect(await loadBuiltInDictionary('en_DE')).toEqual(await loadBuiltInDictionary('en_ES'));
});

// A region overseas reads the words of Europe wherever it has no text of its own.
it.each<[LanguageTag, RegExp]>([
  ['en_GB', /\byour bookings\b/i],
  ['en_US', /(?<!^Driver)'|\b(hire|favourite|licence|cancelled|authoris)/i],
  ['en_CA', /\b(cancel(ed|ing)|favorite|traveling|zip code)\b/i],
  ['de_DE', /^\*+[^*\u00a0]|Zahlungsart/],
  ['es_ES', /\b(monto|toque)\b/i],
  ['es_US', /\b(importe|pulse|introduzca|carné|coste|caduc|añad)/i],
  ['fr_FR', /désolé[^s]/i],
  [
    'fr_CA',
    /désolé[^s]|\blieux? de (prise en charge|retour)|\b(rapporte[rz]|rendez) le véhicule|\b(agence|e-mail|départ)|\u00a0[?!]/i,
  ],
])('keeps to the words and signs that readers of %s already know', async (tag, other) => {
  const { display_detail_map } = await loadBuiltInDictionary(tag);
  // Keys from the unshown sections are left out here, though the checks above still cover them.
  const shown = Object.entries(display_detail_map).filter(
    ([key]) => !sections.some(section => key in section),
  );
  // The patterns must stay without the `g` flag: `test` would then remember where it stopped and
  // could pass over a match in the next text.
  expect(shown.filter(([, text]) => other.test(text))).toEqual([]);
});
