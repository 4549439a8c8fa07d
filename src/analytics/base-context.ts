/*
 * Gathers the facts that go with a hit. getBaseContext joins the page facts it is handed with what
 * this module remembers between hits: the campaign, the visitor id and the sign-in type. Building
 * them is more than a read: it also asks for a missing visitor id, forgets the sign-in type when
 * nobody is signed in, and hands the loyalty state to the surveys and the loyalty number to crash
 * reports. Facts for a single hit wait in a slot of their own, which getBaseContext leaves out, so
 * the sender has to fetch them with takeOneTimeContext.
 */
import { getAppFontScale } from '@/foundation/device';
import { getLanguageCode, getRegionCode } from '@/foundation/locale';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { selectSessionProfile } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';
import { getVisitorId } from '@/platform/web-analytics';
import { getOneTrustProfileId, hasAllowedDataCollection, setAnalyticsForConsentValues } from './consent';
import { BaseContext, UserContext } from './context-keys';
import { crashlyticsSetUserId } from './crash-breadcrumbs';
import { getGlobalState, getVersionWithBuild, isLoyaltyTypeKey, isObjectEmpty, loyaltyType } from './helpers';
import type { SignInType } from './key-tables';
import { getReplayURL } from './session-replay';
import { updateQualtricsParameter } from './surveys';
import type { AnalyticsContext } from './types';

/** Where the user is, and what was seen and bought there. */
export interface PageFacts {
  currentState?: string;
  previousState?: string;
  productsText?: string;
  eventsText?: string;
}

let isInitialized = false;
let experienceCloudId: string | undefined;
let signInType: SignInType | undefined;
let oneTimeUseContext: AnalyticsContext = {};

/** The campaign whose link opened the app first, and the one of the last link. */
const campaign = { referringVendor: '', referringTrackingCode: '', sessionReferringVendor: '', campaign: '' };

/** Asks the service for its id of this phone. Tracking doesn't wait for it. */
export async function initializeAdobeAnalytics(): Promise<void> {
  if (isInitialized) return;
  // Set before the question is asked, so a second call does nothing even when the first got no
  // answer. Retries come from getBaseContext.
  isInitialized = true;
  void populateExpCloudIdIfNeeded();
}

export function setSignInType(type: SignInType | undefined): void {
  signInType = type;
}

export const getSignInType = (): SignInType | undefined => signInType;

/** Adds facts to the next hit alone. */
export function addToNextTrackingOnly(context: AnalyticsContext = {}): void {
  // There is one slot: a later set of facts replaces one still waiting, and an empty set leaves it
  // alone.
  if (!isObjectEmpty(context)) oneTimeUseContext = context;
}

/** The facts for the hit that is made now. */
export function takeOneTimeContext(): AnalyticsContext {
  const context = oneTimeUseContext;
  oneTimeUseContext = {};
  return context;
}

/** Takes down which campaign's link opened the app. */
export function updateCampaignTracking(vendor: string, code: string): void {
  const trackingCode = `${vendor}:${code}`;
  // After ('mail', '1') and then ('web', '2'), the referring pair is web and web:2, while the
  // session pair stays mail and mail:1. A link without a vendor leaves the session vendor empty,
  // so the next link counts as first again.
  const isFirst = !campaign.sessionReferringVendor || !campaign.campaign;
  campaign.referringVendor = vendor;
  campaign.referringTrackingCode = trackingCode;
  if (!isFirst) return;
  campaign.sessionReferringVendor = vendor;
  campaign.campaign = trackingCode;
  addToNextTrackingOnly({
    [BaseContext.sessionReferringVendor]: vendor,
    [BaseContext.campaign]: trackingCode,
  });
}

/** What every hit tells. */
export function getBaseContext(page: PageFacts): AnalyticsContext {
  // Not awaited: an id that is missing now can reach a later hit at the earliest.
  void populateExpCloudIdIfNeeded();
  const region = getRegionCode();
  return {
    [BaseContext.screenReader]: 'false',
    [BaseContext.referringVendor]: campaign.referringVendor,
    [BaseContext.referringTrackingCode]: campaign.referringTrackingCode,
    [BaseContext.serverProcessingRule]: `kovaraapp.${region.toLowerCase()}`,
    [BaseContext.appCountry]: region,
    [BaseContext.fontScale]: getAppFontScale(),
    [BaseContext.appVersion]: getVersionWithBuild(),
    [BaseContext.analyticsVisitorId]: experienceCloudId,
    [BaseContext.quantumReplayUrl]: getReplayURL(),
    [BaseContext.screenName]: page.currentState,
    [BaseContext.appLanguage]: getLanguageCode(),
    [BaseContext.previousScreen]: page.previousState,
    [BaseContext.products]: page.productsText,
    [BaseContext.events]: page.eventsText,
    ...getSignInAndLoyaltyContext(),
    ...getOneTrustContext(),
  };
}

function getSignInAndLoyaltyContext(): AnalyticsContext {
  const state = getGlobalState();
  const profile = selectSessionProfile(state);
  const loyalty = profile?.profile?.basic_profile?.loyalty_data;
  // A member whose profile is still empty counts as not signed in. A hit made in that time also
  // clears the sign-in type, so set the type once the profile is there.
  const isSignedIn = selectHasMember(state) && !isObjectEmpty(profile);
  if (!isSignedIn) signInType = undefined;

  const program = loyalty?.loyalty_program;
  // An unknown or absent program falls back to the tier of Kovara Plus.
  const tier = isLoyaltyTypeKey(program) ? loyaltyType[program] : loyaltyType['Kovara Plus'];
  const stateAndTier = isSignedIn ? `KP-full login::${tier}` : 'KP-not logged in';
  updateQualtricsParameter('loyalty_state_tier', stateAndTier);

  const number = loyalty?.loyalty_number;
  // Runs without a number too, so that an earlier member's number is overwritten.
  void crashlyticsSetUserId(number || '');
  return {
    [BaseContext.loyaltyStateAndTier]: stateAndTier,
    ...(isSignedIn && { [UserContext.loginType]: signInType }),
    ...(number && {
      [UserContext.loyaltyNumber]: number,
      [UserContext.loyaltyInformation]: `${loyalty.loyalty_code}:${number}`,
    }),
  };
}

/**
 * Worked out anew for each hit, since consent can change in between. In spite of its name,
 * setAnalyticsForConsentValues changes nothing and returns a text such as "GB-_-C0003".
 */
const getOneTrustContext = (): AnalyticsContext => ({
  'user.consent_value': setAnalyticsForConsentValues(),
  'user.onetrust_consent_id': getOneTrustProfileId() ?? '',
});

/** Each hit asks again until there is an answer. The question alone tells the service of this phone. */
async function populateExpCloudIdIfNeeded(): Promise<void> {
  if (experienceCloudId !== undefined || !hasAllowedDataCollection()) return;
  try {
    experienceCloudId = await getVisitorId();
  } catch (error) {
    // Caught here because the callers drop the promise, so a rejection would go unhandled.
    kmLogWarn(LogType.General, 'Error getting experience Cloud Id. Error:', reasonOf(error));
  }
}
