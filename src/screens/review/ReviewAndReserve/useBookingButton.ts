/*
 * Decides what a press on the booking button does and supplies the handlers around it. Someone
 * signed in or with an email goes on to book or pay; anyone else is sent to the driver page. When
 * a card is needed and the terms are not accepted, the press ends in a modal, and the step it was
 * meant for is kept in state until the modal is confirmed. A booking that needs no card goes
 * straight to finishReservation.
 */
import { useState } from 'react';

import { AnalyticsAction, ReservationContext, trackActionForAdobe } from '@/analytics';
import { checkRequiredAnswers, navigateToPaymentMethod } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { checkOffer, isOfferOpen } from '@/services/booking/offer';
import { showModal } from '@/state/app-slices';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectAutoCommsConsent, selectPrepayTermsAccepted } from '@/state/selectors/commit-state';
import { selectNeedsCard } from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setPrepayTermsAccepted } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { useRenterAge } from '../useRenterAge';
import { useBooking } from './useBooking';

/**
 * Where the button leads: to the driver when nobody is named, to the payment when the renter pays now, else to the
 * confirmation. Who pays now has to accept its terms before either.
 */
export function useBookingButton(underLoader: CallUnderLoader) {
  const { isBookingLoading, finishReservation } = useBooking(underLoader);
  const { isAgeOpen, settleAge } = useRenterAge();
  const needsCard = useAppSelector(selectNeedsCard);
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const { email } = useAppSelector(selectBookingDriver);
  const isPrepayTermsAccepted = useAppSelector(selectPrepayTermsAccepted);
  // Tracked as true or left undefined; a refusal is not reported as false.
  const optInAccepted = useAppSelector(selectAutoCommsConsent) ? true : undefined;
  // Remembers the step across the time the modal is open. It is set just before the modal is
  // shown, so the initial value is merely a placeholder.
  const [afterTerms, setAfterTerms] = useState<'driver' | 'payment'>('payment');

  const optionalContext = { [ReservationContext.optInAccepted]: optInAccepted };

  const steps = {
    driver: () => navigateTo({ pathname: RouteConstants.driverDetails }),
    payment: () => {
      // The press handler has checked this already, but the terms modal can also lead here, after
      // a path that began at the driver.
      if (!checkRequiredAnswers()) return undefined;
      if (!isOfferOpen()) return navigateToPaymentMethod();
      // The work returns navigateToPaymentMethod uncalled, for the loader to run once the work is
      // done. If checkOffer throws, nothing is returned and the payment page does not open.
      return underLoader(async () => {
        await checkOffer();
        return navigateToPaymentMethod;
      });
    },
  };
  // Runs the step at once when the terms are accepted. Otherwise it stores the step and opens the
  // modal, whose confirmation picks the step up again.
  const acceptTermsBefore = (step: keyof typeof steps) => {
    if (isPrepayTermsAccepted) return steps[step]();
    setAfterTerms(step);
    trackActionForAdobe({ action: AnalyticsAction.prepayReviewTermsAndConditionsModal });
    showModal(ModalIds.prepayAcceptanceTerms);
  };

  const handleOnPressDriverDetails = () => {
    const action = isUserLoggedIn ? AnalyticsAction.rnrAddDriverAuth : AnalyticsAction.rnrAddDriverUnAuth;
    trackActionForAdobe({ action, optionalContext });
    if (needsCard) acceptTermsBefore('driver');
    else steps.driver();
  };

  const handleOnPressContinue = () => {
    trackActionForAdobe({ action: AnalyticsAction.rnrSubmit, optionalContext });
    // An open age takes the whole press: neither the answers nor the terms are looked at before
    // settleAge has been called.
    if (isAgeOpen) return settleAge();
    if (!checkRequiredAnswers()) return undefined;
    // With a card to enter, nothing is committed here; the press leads to the payment page
    // instead.
    return needsCard ? acceptTermsBefore('payment') : finishReservation();
  };

  return {
    isBookingLoading,
    isPrepayTermsAccepted,
    /** There is a card to enter, for which the terms are accepted on this page. */
    asksForTerms: needsCard,
    handleOnPressDriverDetails,
    handleOnPressButton: isUserLoggedIn || email ? handleOnPressContinue : handleOnPressDriverDetails,
    // The tracked action names the change and not the state: terms that are accepted now are
    // reported as unchecked.
    handlePrepayTermsAcceptance: () => {
      trackActionForAdobe({
        action: isPrepayTermsAccepted
          ? AnalyticsAction.prepayReviewUncheckTerms
          : AnalyticsAction.prepayReviewCheckTerms,
      });
      setPrepayTermsAccepted(!isPrepayTermsAccepted);
    },
    // Calls the step directly and not through acceptTermsBefore, because isPrepayTermsAccepted
    // still holds the value of this render and would open the modal again.
    onContinueFromPrepayTermModal: () => {
      setPrepayTermsAccepted(true);
      steps[afterTerms]();
    },
  };
}
