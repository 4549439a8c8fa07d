/**
 * What differs from build to build. Where a value names a variable, that replaces it when the app is bundled. All of
 * this becomes part of the app, so nothing here is a secret. As they stand, the addresses lead nowhere: only the sandbox
 * answers them.
 */
import config from '../../app.json';
import { sandboxOrigin } from './sandbox-origin';

/** The brand's web site in each country; `us` is also the general one. */
export const BrandSites = {
  us: site('https://www.kovara.example', '/web/us'),
  ca: site('https://ca.kovara.example', '/web/ca'),
  fr: site('https://fr.kovara.example', '/web/fr'),
  de: site('https://de.kovara.example', '/web/de'),
  ie: site('https://ie.kovara.example', '/web/ie'),
  es: site('https://es.kovara.example', '/web/es'),
  gb: site('https://gb.kovara.example', '/web/gb'),
} as const;

export const AppSites = {
  zorvi: site('https://www.zorvi.example', '/web/zorvi'),
  pellmark: site('https://www.pellmark.example', '/web/pellmark'),
  privacy: site('https://privacy.kovara.example', '/web/privacy'),
  privacyPortal: site('https://portal.kovara.example', '/web/portal'),
  survey: site('https://survey.kovara.example', '/web/survey'),
  flags: site('https://assets.kovara.example/flags', '/images/flags'),
  maps: site('https://maps.kovara.example', ''),
  /** Deals, and the style sheets of the card page. */
  content: site('https://www.kovara.example', ''),
  /** The card page reports its result by going there. Nothing answers. */
  cardResult: site('https://localhost:8080', ''),
} as const;

/**
 * Web views load pages of these hosts, and of all hosts below them. To the company's own belong those that enter cards,
 * check for robots and keep the consent. The variable separates them by commas.
 */
export const webViewHosts: readonly string[] = hostList(
  process.env.EXPO_PUBLIC_WEB_VIEW_HOSTS ?? 'kovara.example,zorvi.example,pellmark.example',
);

/** The brand's web sites whose links open the app. */
export const linkHosts: readonly string[] = config.expo.android.intentFilters
  .flatMap(({ data }) => data)
  .flatMap(part => part.host ?? []);

/** The servers' addresses, from the name of the environment to the first slash. */
export const apiOrigins = {
  mobileApi: (environment: string) => site(`https://${environment}.api.kovara.example`, ''),
  locationSearch: (environment: string) => site(`https://${environment}.search.kovara.example`, ''),
  /** The content site of every environment but production. */
  content: (environment: string) => site(`https://${environment}.content.kovara.example`, ''),
};

/** Parts of addresses that the operators of those pages give out. */
export const PageIds = {
  surveyForm: process.env.EXPO_PUBLIC_SURVEY_FORM ?? 'SV_000000000000000',
  privacyPortalOwner: process.env.EXPO_PUBLIC_PRIVACY_PORTAL_OWNER ?? '00000000-0000-0000-0000-000000000000',
  privacyRequestForm: process.env.EXPO_PUBLIC_PRIVACY_REQUEST_FORM ?? '00000000-0000-0000-0000-000000000001',
  dataDeletionForm: process.env.EXPO_PUBLIC_DATA_DELETION_FORM ?? '00000000-0000-0000-0000-000000000002',
} as const;

/** What the app shows to services to be known there. */
export const ServiceKeys = {
  locationSearch: process.env.EXPO_PUBLIC_SOLR_API_KEY ?? '00000000-0000-0000-0000-000000000000',
  botProtection: process.env.EXPO_PUBLIC_RECAPTCHA_KEY ?? '6L00000000000000000000000000000000000000',
  staticMaps: process.env.EXPO_PUBLIC_STATIC_MAPS_KEY ?? '',
} as const;

/** Whom to call about a forgotten password in a region that has no number of its own. */
export const FALLBACK_SUPPORT_NUMBER = process.env.EXPO_PUBLIC_SUPPORT_NUMBER ?? '+44 20 7946 0100';

/** Where the services that watch the app know it. An empty one leaves its service without an account. */
export const MonitoringAccounts = {
  consentDomain: process.env.EXPO_PUBLIC_CONSENT_DOMAIN ?? '',
  consentApp: process.env.EXPO_PUBLIC_CONSENT_APP ?? '',
  surveyZone: process.env.EXPO_PUBLIC_SURVEY_ZONE ?? '',
  replaySubscription: process.env.EXPO_PUBLIC_REPLAY_SUBSCRIPTION ?? '',
} as const;

/**
 * A name, not a secret: the phone's key store holds the random key of that name. It may never change once an app was handed
 * out. Under another name there is no key, and all that is encrypted would be wiped.
 */
export const CREDENTIAL_STORE_KEY =
  process.env.EXPO_PUBLIC_CREDENTIAL_STORE_KEY ?? 'kovara-credential-store-key';
/** Where the name and password for the finger are kept in there. Under another name they are not found again. */
export const CREDENTIAL_ENTRY_KEY =
  process.env.EXPO_PUBLIC_CREDENTIAL_ENTRY_KEY ?? 'kovara-credential-entry-key';

/** The brand's green, for what is drawn outside the app's own screens. */
export const brandColor = config.expo.primaryColor;

function site(address: string, inSandbox: string): string {
  return sandboxOrigin === null ? address : sandboxOrigin + inSandbox;
}

function hostList(text: string): string[] {
  return text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
}
