/*
 * Finds support phone numbers by region and turns them into entries that screens can show and
 * press. Contacts are stored per region code; findNumber picks one number from a region's list.
 * Most selectors get the user's region and language from forUser, which passes them as extra
 * arguments that givenRegion and givenLanguageTag hand to the inner selectors, so a new region
 * counts even when the state is unchanged. Others take the region from their caller.
 */
import type { SupportContacts, SupportPhoneType } from '@/client-library/records';
import type { PhoneTypeName } from '@/foundation/constants/phone-types';
import { PhoneNumberFormat } from '@/foundation/constants/phone-types';
import { FallbackPrivacyPolicyUrl } from '@/foundation/constants/web-urls';
import { WebViewOptions } from '@/foundation/constants/web-views';
import { dialNumber } from '@/foundation/links';
import { ports } from '@/foundation/ports';
import { getSupportFaqUrl, getSupportSendMessageUrl } from '@/foundation/web-pages';
import type { TextKey } from '@/localization';
import { tx } from '@/localization';
import type { Selector } from '../selecting';
import { below, createSelector, key, recordAt } from '../selecting';
import { forUser, givenLanguageTag, givenRegion } from './user-locale';

// Whom to call: numbers of the user's region, empty when there is none

const supportContacts = key('nuvi.tovo.content.support.contact');
/**
 * Partial at both levels: a region may have no entry, and an entry may lack its list of numbers.
 */
const selectSupportContacts: Selector<Partial<Record<string, Partial<SupportContacts>>>> =
  recordAt(supportContacts);

/**
 * The first entry of the kind wins by its place in the list; its priority is not looked at. With
 * CONTACT_US stored as '0100' and later as '0200' the result is '0100'. An unknown region or kind
 * gives an empty text.
 */
const findNumber = (contacts: Partial<SupportContacts> | undefined, phoneType: SupportPhoneType): string =>
  contacts?.support_phone_numbers?.find(({ phone_type }) => phone_type === phoneType)?.phone_number || '';

const selectNumberOfUserRegion = (phoneType: SupportPhoneType): Selector<string> =>
  forUser((state, region) => findNumber(selectSupportContacts(state)[region], phoneType));

export const selectContactUs = selectNumberOfUserRegion('CONTACT_US');
export const selectCustomerWithDisabilitiesContact = selectNumberOfUserRegion('DISABILITIES');
/** For renters who may not rent. */
export const selectDNR = selectNumberOfUserRegion('DNR');
export const selectRoadsideAssistance = selectNumberOfUserRegion('ROADSIDE_ASSISTANCE');
export const selectKPlusContact = selectNumberOfUserRegion('KPLUS');
export const selectPostCheckInContact: Selector<{
  modifyAndCancelContact: string;
  cancelResContact: string;
  abandonModifyContact: string;
}> = forUser(
  createSelector([selectSupportContacts, givenRegion], (allContacts, region) => {
    // Undefined for a region without an entry; findNumber accepts that, so the three texts are
    // then empty.
    const contacts = allContacts[region];
    return {
      modifyAndCancelContact: findNumber(contacts, 'FRICTIONLESS_CANCEL_MODIFY_HELP'),
      cancelResContact: findNumber(contacts, 'FRICTIONLESS_CANCEL_RES'),
      abandonModifyContact: findNumber(contacts, 'FRICTIONLESS_ABANDON_MODIFY'),
    };
  }),
);

/**
 * Asks just whether the region has an entry; one without any numbers still gives true.
 */
export const selectHasRegionSupportContacts =
  (region: string): Selector<boolean> =>
  state =>
    state.hasIn(below(supportContacts, region));
/**
 * The region is the caller's, so forUser is not involved and the user's own region plays no part.
 */
export const selectSupportContactsByRegion =
  (region: string, phoneType: SupportPhoneType): Selector<string> =>
  state =>
    findNumber(selectSupportContacts(state)[region], phoneType);

interface SupportLink {
  title: string;
  leadingIconName?: 'search1';
  onPress: () => void;
}

interface SupportPhoneNumber {
  title: string;
  /** The number. */
  description: string;
  leadingIconName: 'phone';
  onPress: () => void;
  /**
   * Handed on for the screen to use; the list itself keeps the stored order.
   */
  priority: number;
}

export interface SupportNumbers {
  supportLinks: SupportLink[];
  supportPhoneNumbers: SupportPhoneNumber[];
  /**
   * Undefined when the region has no terms page, whereas the privacy policy has a fallback page.
   */
  termsOfUseUrl?: string;
  privacyPolicyUrl: string;
}

/** All under the region's code. */
export function selectSupportNumbers(region: string): Selector<Record<string, SupportNumbers>> {
  const select = createSelector(
    [selectSupportContacts, givenRegion, givenLanguageTag],
    (contacts, _region, languageTag) => ({
      [region]: formatSupportNumbers(contacts[region], region, languageTag),
    }),
  );
  // Passes the requested region in place of the user's and keeps the user's language: someone in
  // GB who asks for 'FR' gets the French numbers, with page addresses built for FR and the user's
  // own language.
  return forUser((state, _region, languageTag) => select(state, region, languageTag));
}

/**
 * Also works without contacts: the number list is then empty and the privacy policy is the
 * fallback, while the links depend on the region and language alone.
 */
function formatSupportNumbers(
  contacts: Partial<SupportContacts> | undefined,
  region: string,
  languageTag: string,
): SupportNumbers {
  const faqUrl = getSupportFaqUrl(region, languageTag);
  const messageUrl = getSupportSendMessageUrl(region, languageTag);
  // Filled in display order, the message page before the questions; a page without an address is
  // left out.
  const supportLinks: SupportLink[] = [];
  if (messageUrl) {
    supportLinks.push({
      title: tx('customer_support_send_message_header'),
      onPress: openPage(messageUrl, 'message'),
    });
  }
  if (faqUrl) {
    supportLinks.push({
      title: tx('customer_support_search_answer_header'),
      leadingIconName: 'search1',
      onPress: openPage(faqUrl, 'faq'),
    });
  }
  // dialNumber is called while the list is built and returns the handler; dialling waits for the
  // press.
  return {
    supportLinks,
    supportPhoneNumbers: (contacts?.support_phone_numbers ?? []).map(
      ({ phone_type, phone_number, priority }) => ({
        title: PhoneNumberFormat[phone_type],
        description: phone_number,
        leadingIconName: 'phone',
        onPress: dialNumber(phone_number),
        priority,
      }),
    ),
    termsOfUseUrl: contacts?.terms_url,
    privacyPolicyUrl: contacts?.privacy_policy_url ?? FallbackPrivacyPolicyUrl,
  };
}

/**
 * Returns a handler, so nothing opens while entries are built. The port is looked up at the press,
 * which lets it be filled after the entries were made.
 */
const openPage = (url: string, option: 'message' | 'faq') => () =>
  ports.navigateToWebView(url, WebViewOptions[option]);

export interface SupportOption {
  type: PhoneTypeName;
  title: string;
  description: string;
  iconName: 'phone1' | 'search1';
  onPress: () => void;
}

/** The numbers on the help screen, in its order. */
const helpNumbers = [
  ['CONTACT_US', 'user_phone_type_customer_service', 'call_support_call_center_button_subtitle'],
  ['DISABILITIES', 'user_phone_type_disabilities', 'customer_support_disabilities_details'],
  [
    'ROADSIDE_ASSISTANCE',
    'call_support_roadside_assistance_button_title',
    'customer_support_roadside_details',
  ],
  ['KPLUS', 'user_phone_type_kplus', 'customer_support_kplus_details'],
] as const satisfies [SupportPhoneType, title: TextKey, description: TextKey][];

/**
 * Takes region and language as inputs beside the contacts, so it must be called with both; the
 * exported selector below wraps it in forUser for that.
 */
const selectHelp = createSelector(
  [selectSupportContacts, givenRegion, givenLanguageTag],
  (contacts, region, languageTag) => {
    const faqUrl = getSupportFaqUrl(region, languageTag);
    return {
      phoneNumbers: helpNumbers.flatMap(([type, title, description]) => {
        const number = findNumber(contacts[region], type);
        // flatMap drops the kind when it gets an empty list. A region with numbers for CONTACT_US,
        // KPLUS and DISABILITIES thus shows three entries, in the order of helpNumbers.
        if (!number) return [];
        return {
          type,
          title: tx(title),
          subtitle: number,
          description: tx(description),
          iconName: 'phone1' as const,
          onPress: dialNumber(number),
        };
      }),
      moreOptions: faqUrl
        ? [
            {
              type: 'FAQ_LINK' as const,
              title: tx('customer_support_search_answer_header'),
              description: tx('customer_support_search_answers_details'),
              iconName: 'search1' as const,
              onPress: openPage(faqUrl, 'faq'),
            },
          ]
        : [],
    };
  },
);

export const selectHelpAndCustomerSupport: Selector<{
  phoneNumbers: (SupportOption & { subtitle: string })[];
  moreOptions: SupportOption[];
}> = forUser(selectHelp);
