/*
 * Drives the page after a link request: it reads from the route how the link was asked for, finds
 * the address to show and lets people ask again. The variant settles the address, the analytics
 * names, where closing leads and which request resendLink makes. Criteria and renter are captured
 * once on the first render, and both the address and a resend work from that copy. Two flags
 * govern resending: one pauses it after a press, the other marks that the request limit was
 * reached.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { formatPhoneNumber } from '@/foundation/texts';
import { useTimeout } from '@/hooks/useTimeout';
import { dismissToScreen, useLocalRouteParams } from '@/navigation';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { isApiError, tellFailure } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectLookUpRental, selectRentalSearchCriteria } from '@/state/selectors/profile-session';
import { tellUnprotected } from '../shared/tell-unprotected';
import { resendLink } from './resend-link';
import { CheckMessageVariants, type CheckMessageVariant } from './variants';

const RESEND_DELAY_MS = 20_000;

export function useCheckMessage() {
  const params = useLocalRouteParams<'lookUpRentalCheckMessage'>();
  const { inputType = '', tripIdentifier = '' } = params;
  // The route parameter is plain text, so a value that is no variant falls back to email. Without
  // this the lookup in traits would give undefined and the destructuring would throw.
  const variant = isVariant(inputType) ? inputType : CheckMessageVariants.email;
  // Route parameters arrive as text, so the flag is compared with the word true; another value or
  // a missing one counts as false.
  const isConfirmModifyFlow = params.confirmModifyFlow === 'true';
  const { isLookUpWithPhone, isByNumber } = traits[variant];

  // People leave the app to read the message. Meanwhile the session can end, and what it held with it.
  const [{ criteria, renter }] = useState(() => ({
    criteria: selectRentalSearchCriteria(globalState()),
    renter: selectLookUpRental(tripIdentifier)(globalState())?.renter,
  }));
  // The first two come from the search criteria, the last two from the renter of the rental that
  // was looked up. The Record type demands an entry for a new variant, and an address that is
  // missing becomes empty text when returned.
  const addresses: Record<CheckMessageVariant, string | undefined> = {
    phone: formatPhoneNumber(criteria?.phone?.phone_number ?? ''),
    email: criteria?.email_address,
    tripIDPhoneDeepLink: renter?.phone?.phone_number,
    tripIDEmailDeepLink: renter?.email_address,
  };

  const [availableToResend, setAvailableToResend] = useState(true);
  const [reachMaxAttemptError, setReachMaxAttemptError] = useState(false);
  // The delay is undefined while the link can be pressed and 20000 after a press. When that time
  // is up the flag turns true again, which also takes the delay back to undefined.
  useTimeout(() => setAvailableToResend(true), availableToResend ? undefined : RESEND_DELAY_MS);

  const { confirmIdentitySms, confirmIdentityMail } = AnalyticsState;
  const page = isLookUpWithPhone ? confirmIdentitySms : confirmIdentityMail;
  // An effect event reads the current page and flow without being a dependency, so the effect
  // below can keep its empty list and report on mounting rather than on later renders.
  const trackPage = useEffectEvent(() =>
    trackStateForAdobe({
      state: page,
      optionalContext: isConfirmModifyFlow ? { [BaseContext.screenName]: page } : undefined,
    }),
  );
  useEffect(() => trackPage(), []);

  const screen = useNavigation();
  const resend = async () => {
    try {
      await resendLink(variant, tripIdentifier, criteria);
    } catch (failure) {
      // The limit changes the box on the page instead of raising a message, and it does so whether
      // or not the page has focus. Nothing in this hook clears the flag again.
      if (isApiError(failure) && failure.code === ErrorCode.TOVO.PRAX_DEEPLINK_REQUEST_LIMIT) {
        setReachMaxAttemptError(true);
      } else if (screen.isFocused() && !tellUnprotected(failure, ModalIds.checkMessageReCaptchaErrorModal)) {
        // Reached only when the page is still focused, so that a late failure doesn't appear over
        // another page, and when tellUnprotected hasn't taken the failure on itself.
        tellFailure(failure);
      }
    }
  };

  const navigateBack = useNavigateBackOnce();
  const ways = isLookUpWithPhone ? phoneActions : emailActions;
  return {
    isLookUpWithPhone,
    isByNumber,
    userInput: addresses[variant] ?? '',
    availableToResend,
    reachMaxAttemptError,
    onBackPressed: () => {
      trackActionForAdobe({ action: isConfirmModifyFlow ? ways.anotherMethod : ways.alternateWay });
      navigateBack();
    },
    onGotItPressed: () => {
      trackActionForAdobe({ action: ways.gotIt });
      navigateBack();
    },
    // After a lookup by number, closing leads to the details of that rental, with tripIdentifier
    // passed on as ticketNumber. The two search variants have no single rental to show and lead to
    // the list.
    onCloseClicked: () =>
      dismissToScreen(
        isByNumber
          ? {
              pathname: RouteConstants.myRentalDetails,
              params: { ticketNumber: tripIdentifier, previousScreen: RouteConstants.lookUpCurrentRental },
            }
          : { pathname: RouteConstants.myRentals },
      ),
    onResentClicked: () => {
      // Starts the pause before the request goes out. Its outcome doesn't shorten the pause: after
      // a failure, too, the link returns only when the delay is over.
      setAvailableToResend(false);
      if (!isByNumber) trackActionForAdobe({ action: ways.another });
      // Not awaited, since a press handler has no use for the result; resend catches a failed
      // request itself.
      void resend();
    },
  };
}

/**
 * Object.hasOwn looks at own keys only, so text such as toString, which the in operator would find
 * on the prototype, isn't taken for a variant.
 */
const isVariant = (text: string): text is CheckMessageVariant => Object.hasOwn(CheckMessageVariants, text);

/**
 * The two flags are independent: one names the channel, the other whether the rental was asked for
 * by its number. The four variants cover each combination once.
 */
const traits: Record<CheckMessageVariant, { isLookUpWithPhone: boolean; isByNumber: boolean }> = {
  phone: { isLookUpWithPhone: true, isByNumber: false },
  email: { isLookUpWithPhone: false, isByNumber: false },
  tripIDPhoneDeepLink: { isLookUpWithPhone: true, isByNumber: true },
  tripIDEmailDeepLink: { isLookUpWithPhone: false, isByNumber: true },
};

const phoneActions = {
  another: AnalyticsAction.checkMessagesAnotherMessage,
  alternateWay: AnalyticsAction.checkMessagesAlternateWay,
  anotherMethod: AnalyticsAction.confirmIdentityPhoneTryAnotherMethod,
  gotIt: AnalyticsAction.checkMessagesGotIt,
} as const;

/**
 * Needs the same keys as phoneActions, because ways stands for either table in the handlers above.
 */
const emailActions = {
  another: AnalyticsAction.CheckMessagesEmailAnotherWay,
  alternateWay: AnalyticsAction.CheckMessagesEmailAlternateWay,
  anotherMethod: AnalyticsAction.confirmIdentityMailTryAnotherMethod,
  gotIt: AnalyticsAction.CheckMessagesEmailGotIt,
} as const;
