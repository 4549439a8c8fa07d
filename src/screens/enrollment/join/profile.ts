import type { Country, SessionAnswer } from '@/client-library/records';
import { getLocalNumber } from '@/design-system/components/phone-input';
import { RequestOriginChannelOptions, SourceCodeOptions } from '@/foundation/constants';
import { cloneProfile, createProfile } from '@/services/calls/profile';
import { getCurrentSession } from '@/services/calls/session';
import { sendOnce } from '@/services/lost-answer';
import type { EnrollmentDraft } from '@/state/app-ui-state';
import type { EnrollmentFormValues } from '../form/enrollment-form';

/** What the server gets of somebody who joins. Members without a value are not sent. */
export interface EnrollmentProfilePayload extends EnrollmentDraft {
  email: string;
  password: string;
}

/** How to reach the person and what they agree to. Both ways to join send it alike. */
export const personalInfo = (
  { phoneNumber, promotionalEmails, termsAndConditions }: EnrollmentFormValues,
  phoneCountry?: Country,
) => ({
  phones: [
    {
      // A folded field doesn't follow the flag.
      phone_number: getLocalNumber(phoneNumber, phoneCountry?.country_code ?? ''),
      // Some countries come without content.
      dialing_code: phoneCountry?.country_content?.dialing_code,
      phone_type: 'HOME',
      country_code: phoneCountry?.country_content?.code,
      priority: 1,
    },
  ],
  preference: {
    email_preference: { special_offers: promotionalEmails, partner_offers: false, rental_receipts: false },
    source_code: SourceCodeOptions.KMBLAPPMEM,
  },
  terms_and_conditions: { accept_decline: termsAndConditions },
  request_origin_channel: RequestOriginChannelOptions.NONEXPEDITED,
});

/**
 * Makes one member, also when the answer to it is lost. A person whom the server knows keeps the profile. Somebody who
 * is signed in afterwards has joined, unless that is the member with the number from before.
 */
export const sendProfile = (
  profile: EnrollmentProfilePayload,
  memberBefore: string,
): Promise<SessionAnswer | undefined> =>
  sendOnce({
    // With another password or address it is another try: what holds may not pass for it.
    name: `joining ${JSON.stringify(profile)}`,
    matter: 'membership',
    send: options =>
      profile.individual_id
        ? cloneProfile(profile, true, false, options)
        : createProfile(profile, true, false, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ tovo, prax }) =>
      tovo.logged_in && prax.profile?.profile.basic_profile.loyalty_data?.loyalty_number !== memberBefore,
    holds: { news: { kind: 'joined' } },
  });
