import type { DictionaryAnswer } from '@/client-library/records';
import type { QueryParams, Service, ServiceArgs } from '@/client-library/request/types';
import { services } from '@/client-library/services';
import { afterAnimations } from '@/foundation/after-animations';
import { getAppBuildVersion } from '@/foundation/device';
import { isRecord, safeJSONParse } from '@/foundation/json';
import { getLanguageCode, getRegionCode } from '@/foundation/locale';
import { kmLogError, kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { loadBuiltInDictionary, type Dictionary, type LanguageTag } from '@/localization/dictionaries';
import { i18n, type Texts } from '@/localization/i18n';
import { translationsCache } from '@/localization/tx';
import { performAppRequest } from './request';

/** The dictionaries of each language. The first one serves the regions that have none of their own. */
const tagsByLanguage: ReadonlyMap<string, readonly [LanguageTag, ...LanguageTag[]]> = new Map([
  ['de', ['de_DE']],
  ['en', ['en_US', 'en_GB', 'en_CA', 'en_ES', 'en_FR', 'en_DE']],
  ['es', ['es_ES', 'es_US']],
  ['fr', ['fr_FR', 'fr_CA']],
]);

/** How long a request may hold the start when the server keeps silent. */
const LONGEST_WAIT_MS = 10_000;

interface Download {
  version: Dictionary['version'];
  languageRegion: LanguageTag;
  dict: Texts;
}

/** Installs the texts in the phone's language. They stay in force until the app starts again. */
export async function initializeLocalizedText(): Promise<void> {
  await setLocale(getLanguageCode());
}

export async function setLocale(language: string, region: string = getRegionCode()): Promise<void> {
  await loadDictionary(language, region);
  translationsCache.clear();
}

/** The dictionary that comes closest to a language and region. */
export function isLanguageSupported(language: string, region: string): LanguageTag {
  const tags = tagsByLanguage.get(language) ?? ['en_US'];
  return tags.find(tag => tag === `${language}_${region}`) ?? tags[0];
}

/** Takes the stored texts as long as the server has no others. */
export async function loadDictionary(language: string, region: string): Promise<void> {
  const tag = isLanguageSupported(language, region);
  const answer = fetchLocalizationVersion(tag);

  // The phone reads its storage while the server thinks.
  const stored = readStored();
  const texts = stored.json && parseTexts(stored.json, 'Unable parsing stored language must update');

  const isSameVersion = Number(await answer) === Number(stored.version);
  if (texts && isSameVersion && stored.tag === tag) i18n.install(tag, texts);
  else await updateLocalization(tag);
}

/**
 * Installs the server's texts, else the stored ones, else those that the app brings along, and stores them. What is new in
 * the app, the server may have no text for yet: then the app's own one stands.
 */
export async function updateLocalization(tag: LanguageTag): Promise<void> {
  const download = await fetchLocalization(tag);
  const { version, dict } = download
    ? { ...download, dict: { ...(await loadBuiltInDictionary(tag)).display_detail_map, ...download.dict } }
    : await takeOwn(tag);
  i18n.install(tag, dict);

  // Not before people see them: it takes as long as drawing a page.
  afterAnimations(() => keep(tag, version, dict));
}

/**
 * Without a tag the entries count for nothing. So when the app is killed between two writes, the next start can't take the
 * texts of one language for those of another.
 */
function keep(tag: LanguageTag, version: Dictionary['version'], dict: Texts): void {
  store('languageRegion', '');
  store('version', String(version));
  store('dict', JSON.stringify(dict));
  store('appBuild', getAppBuildVersion());
  store('languageRegion', tag);
}

/** Installs what the phone has, for when the server's texts don't come in time. */
export async function installOwnTexts(): Promise<void> {
  const tag = isLanguageSupported(getLanguageCode(), getRegionCode());
  const { dict } = await takeOwn(tag);
  i18n.install(tag, dict);
  translationsCache.clear();
}

/** The version of the server's texts; null when the server can't be asked. */
export async function fetchLocalizationVersion(
  tag: LanguageTag,
): Promise<DictionaryAnswer['version'] | null> {
  const answer = await ask(tag, { versionOnly: true, kappDictionary: true });
  return answer && answer.version;
}

/** The server's texts; null when it has none. */
export async function fetchLocalization(tag: LanguageTag): Promise<Download | null> {
  const { version, display_detail_map: dict } = (await ask(tag, { kappDictionary: true })) ?? {};
  return version && hasTexts(dict) ? { version, languageRegion: tag, dict } : null;
}

/** What the server answers; null when it fails or keeps silent. */
async function ask(tag: LanguageTag, params: QueryParams): Promise<DictionaryAnswer | null> {
  const service: Service<ServiceArgs, DictionaryAnswer> = args => {
    const call = services.tovo.dynamicContent.getDynamicContent(args);
    return { ...call, endpoint: call.endpoint.replace(/[^/]*$/, tag) };
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The server keeps silent')), LONGEST_WAIT_MS);
  });
  try {
    return await Promise.race([performAppRequest('reads', { service, data: { params } }), silence]);
  } catch (error) {
    kmLogWarn(LogType.General, `The server gives no texts: ${reasonOf(error)}`);
    return null;
  } finally {
    clearTimeout(timer);
  }
}

/** The stored texts, if they are in this language, else those that the app brings along. */
async function takeOwn(tag: LanguageTag): Promise<Omit<Download, 'languageRegion'>> {
  const stored = readStored();
  const dict = stored.json && parseTexts(stored.json, 'Unable to parse during update localization');
  if (!dict || stored.tag !== tag) {
    const { version, display_detail_map } = await loadBuiltInDictionary(tag);
    return { version, dict: display_detail_map };
  }
  return { version: stored.version || (await loadBuiltInDictionary(tag)).version, dict };
}

type Entry = 'languageRegion' | 'version' | 'dict' | 'appBuild';

const store = (entry: Entry, text: string) => setStorageString(entry, text, 'language');

/** What another build of the app has kept counts for nothing: it lacks the texts that are new in this one. */
function readStored() {
  const read = (entry: Entry) => getStorageString(entry, 'language');
  if (read('appBuild') !== getAppBuildVersion()) return { tag: '', version: '', json: '' };
  return { tag: read('languageRegion'), version: read('version'), json: read('dict') };
}

function parseTexts(json: string, complaint: string): Texts | null {
  const texts = safeJSONParse(json, null);
  if (hasTexts(texts)) return texts;
  kmLogError(LogType.General, complaint);
  return null;
}

/** An empty dictionary would leave the app without a word. */
const hasTexts = (value: unknown): value is Texts => isRecord(value) && Object.keys(value).length > 0;
