/*
 * Weighs the app's texts by size and by start time. A small app that shows one German text is
 * built and held against the empty app, so that what both have in common drops out. The size rows
 * subtract the two, and the last row compares their starts.
 */
import { join } from 'node:path';

import { buildForSizes, EMPTY_APP_TEXT, getBuilds, sizeOf } from '../builds';
import type { Row } from '../row';
import { compareStarts, sizeOfStart } from '../starts';

export const rows: Row[] = [
  { name: 'texts of all languages, web bundle', unit: 'KB', measure: () => sizeOfTexts('.js') },
  { name: 'texts of all languages, Android bundle', unit: 'KB', measure: () => sizeOfTexts('.hbc') },
  { name: 'texts that a start loads, web', unit: 'KB', goal: 300, measure: sizeOfStartTexts },
  { name: 'first start with one language', unit: '× empty app', measure: compareTextStarts },
];

// What a first start without the server does: it loads one of the languages that the app brings along.
const SCREEN = `
  import { useEffect, useState } from 'react';
  import { Text } from 'react-native';
  import { loadBuiltInDictionary } from ${JSON.stringify(join(__dirname, '../../src/localization/dictionaries'))};

  export default () => {
    const [texts, setTexts] = useState();
    useEffect(() => void loadBuiltInDictionary('de_DE').then(found => setTexts(found.display_detail_map)), []);
    return texts ? <Text>{texts.standard_button_cancel}</Text> : null;
  };`;

/**
 * Holds the promise, not the finished path, so that all rows share one build, even if a second
 * asks while the first still waits.
 */
let build: Promise<string> | undefined;
const getTextBuild = () => (build ??= buildForSizes('texts', SCREEN));

async function sizeOfTexts(ending: string): Promise<number> {
  const { empty } = await getBuilds();
  // Only what the texts add is left, in units of 1024 bytes: 1,536,000 bytes more than the empty
  // app give 1500.
  return (sizeOf(await getTextBuild(), ending) - sizeOf(empty, ending)) / 1024;
}

/** One language has about 200 KB. */
async function sizeOfStartTexts(): Promise<number> {
  const { own, empty } = await getStarts();
  return ((await sizeOfStart(own)) - (await sizeOfStart(empty))) / 1024;
}

async function compareTextStarts(): Promise<number> {
  const { own, empty } = await getStarts();
  return compareStarts(own, empty);
}

async function getStarts() {
  const { empty } = await getBuilds();
  // The text must be the one that SCREEN draws for its cancel button, because a start counts as
  // finished when the page shows it.
  return {
    own: { build: await getTextBuild(), text: 'Abbrechen' },
    empty: { build: empty, text: EMPTY_APP_TEXT },
  };
}
