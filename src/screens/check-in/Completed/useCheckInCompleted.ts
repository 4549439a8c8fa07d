/*
 * Supplies the completed page with its data and handlers and reports its views to analytics. The
 * ticket and prices are read from the store through selectors, while two route parameters say
 * whether back is blocked and whether the check-in has just been made. Closing runs in a fixed
 * order under the loader: hold the records, clear the session, then leave for the dashboard. The
 * modify and cancel handlers come from usePostCheckInModifyCancel, which is given the same
 * holdRecords.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  CheckInContext,
  FrictionlessContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { usePostCheckInModifyCancel } from '@/components/PostCheckIn';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { useHoldRecords } from '@/hooks/held-records';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { defaultCatcher } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import {
  alternativePaymentRegionList,
  LineOfBusiness,
  selectCheckInCompletedScreenData,
  selectCheckInRentalData,
  selectCheckInVehicleUpgrade,
  selectIsPaymentLanguageOptimizations,
  selectWSCIPolicy,
} from '@/state/selectors/check-in-session';
import { setShouldDismissToDashboard } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useCardPolicy } from '../shared/payment/useCardPolicy';
import { useIsModify } from '../steps';
import { getInstructions } from './instructions';

/** Also after the check-in, which it is about. */
const selectHasPaymentLanguage = selectIsPaymentLanguageOptimizations(true);

export function useCheckInCompleted() {
  // Route parameters are strings, so both flags are compared with 'true'; a missing one counts as
  // false.
  const { shouldTrackState, blockGoBack } = useLocalRouteParams<
    'checkInCompleted' | 'postCheckInModifyCompleted'
  >();
  const underLoader = useCallUnderLoader();
  const holdRecords = useHoldRecords();
  // Back would lead into what is done.
  useNativeBackHandler(blockGoBack === 'true');
  useCompletedPageView(shouldTrackState === 'true');

  const ticket = useAppSelector(selectCheckInRentalData);
  const [wsciPolicy] = useAppSelector(selectWSCIPolicy);
  // The first phone of the pickup branch. A ticket without phones gives an empty string, so the
  // link always gets a string.
  const pickupLocationPhoneNumber = ticket?.pickup_location.phones?.[0]?.formatted_phone_number ?? '';

  const onAbandonPress = () =>
    underLoader(async () => {
      // Must come before the clearing, while the ticket this page draws from is still in the
      // store.
      holdRecords();
      try {
        await clearCheckInSession();
        // Reached just when the clearing succeeded. A failure skips it, is passed to the catcher
        // and still lets the renter leave.
        setShouldDismissToDashboard(false);
      } catch (failure) {
        defaultCatcher('check in', 'Error clearing')(failure);
      }
      // The function itself is the result for underLoader; it is not called here.
      return dismissToDashboard;
    });

  // Several hooks are called inside this object. That is sound because no return comes before it,
  // so they run in the same order on each render; an early exit above would break that.
  return {
    /** Undefined without a check-in, of which there is nothing to tell. */
    bulletPoints: ticket && getInstructions(ticket),
    WSCIPolicy: wsciPolicy?.policy_text ?? '',
    paymentPolicy: usePolicyText(),
    isPaymentLanguageOptimizations: useAppSelector(selectHasPaymentLanguage),
    isDebitCardAllowed: ticket?.debit_card_allowed ?? false,
    eligibleToCancel: ticket?.incomplete_rental_allow_cancel ?? false,
    eligibleToModify: ticket?.incomplete_rental_allow_modify ?? false,
    pickupLocationPhoneNumber,

    onAbandonPress,
    ...usePostCheckInModifyCancel(holdRecords),
    onPaymentInfoPress: () => showModal(ModalIds.checkInCompletedPaymentInfoModal),
    contactUsLinkPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.uciConfirmationCallUs });
      // dialNumber gives a function, which is called at once. The tracking goes out first, so the
      // tap is counted whatever comes of the call.
      void dialNumber(pickupLocationPhoneNumber)();
    },
  };
}

/**
 * What the branch asks of the card that was entered, as HTML. `getPaymentArrangement` also wants the company to pay a
 * part; here that must not count.
 */
function usePolicyText(): string {
  const { lineOfBusiness, countryCode, priceSummary } = useAppSelector(selectCheckInCompletedScreenData);
  // All three conditions must hold: a corporate rental, something left for the renter to pay, and
  // a country on the list. A missing subtotal counts as 0 and makes this false, while an amount of
  // '12.50' passes the second test.
  return useCardPolicy(
    lineOfBusiness === LineOfBusiness.CORPORATE &&
      Number(priceSummary?.renter_subtotal_view?.amount ?? 0) > 0 &&
      alternativePaymentRegionList.includes(countryCode ?? ''),
  ).description;
}

/** Reports the page each time it shows, and when what it tells of the rental changes. A change has a page of its own. */
function useCompletedPageView(isJustCheckedIn: boolean): void {
  const isModify = useIsModify();
  const isFocused = useIsFocused();
  const ticket = useAppSelector(selectCheckInRentalData);
  const upgrade = useAppSelector(selectCheckInVehicleUpgrade);
  const { selectedCard, priceSummary } = useAppSelector(selectCheckInCompletedScreenData);
  // The defaults keep the effect's dependencies plain strings, so an absent price or card compares
  // equal from one render to the next and causes no new report.
  const { code = '', amount = '0' } = priceSummary?.rental_total_view ?? {};
  const paymentType = selectedCard?.payment_detail?.payment_type ?? '';
  const hasTicket = ticket !== undefined;
  const ticketNumber = ticket?.ticket_number ?? '';

  // An effect event sees the latest amount, upgrade and isJustCheckedIn without being a
  // dependency, so a change in those alone sends nothing. The payment type is cut at the first
  // underscore: 'CREDIT_CARD' would be reported as 'credit'. Success, total and upgrade are added
  // just for a check-in made a moment ago, so opening the page later doesn't count it again.
  const report = useEffectEvent((currencyCode: string, type: string, agreementNumber: string) =>
    trackStateForAdobe({
      state: AnalyticsState.checkInCompleted,
      optionalContext: {
        [CheckInContext.paymentMethod]: type.toLowerCase().split('_')[0],
        [CheckInContext.rentalAgreementNumber]: agreementNumber,
        ...(isJustCheckedIn && {
          [FrictionlessContext.checkin_complete]: true,
          [CheckInContext.reservationSuccess]: true,
          [CheckInContext.currency.replace('{type}', currencyCode.toLowerCase())]: amount,
          [CheckInContext.reservationUpgraded]: Boolean(upgrade?.undo_upgrade_car_class_code),
        }),
      },
    }),
  );
  // Losing focus turns this false and coming back turns it true, which runs the effect anew. That
  // is how a return to the page is reported as another view.
  const isReported = isFocused && hasTicket && !isModify;
  useEffect(() => {
    if (isReported) report(code, paymentType, ticketNumber);
  }, [isReported, code, paymentType, ticketNumber]);
}
