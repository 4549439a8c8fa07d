/*
 * Connects the callbacks of the page for a new card to `useCardPage`, which runs the session and
 * hears the result. On the way it adds the member's names, the tracking and the message for a
 * check-in.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { tx } from '@/localization';
import { defaultCatcher } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { getMemberFirstName, getMemberLastName } from '@/state/selectors/profile-session';
import { setCheckInErrorMessage } from '@/state/slices/account';
import type { AddPaymentMethodsProps } from './AddPaymentMethods';
import { useCardPage } from './useCardPage';

type Process = Pick<
  AddPaymentMethodsProps,
  'startPaymentMethodSession' | 'onError' | 'onSuccess' | 'onGoBack'
>;

export function useAddPaymentsProcess({ startPaymentMethodSession, onError, onSuccess, onGoBack }: Process) {
  return useCardPage({
    // The names are read when the session is opened, not when the hook renders.
    openSession: () =>
      startPaymentMethodSession(getMemberFirstName(globalState()), getMemberLastName(globalState())),
    // An answer that names no page brings no failure, so the default gives `onError` an error to
    // work with.
    onNoPage: (failure = new Error(tx('error_generic_title'))) => onError(failure),
    onAccepted: async sessionId => {
      trackActionForAdobe({ action: AnalyticsAction.addNewCard });
      // The card is accepted by now, so a failure here goes to the catcher and not to `onError`.
      await onSuccess?.(sessionId).catch(defaultCatcher('what follows a new card'));
    },
    onDeclined: () => {
      // A check-in goes back to the step that opened the page, and that step tells it.
      setCheckInErrorMessage(tx('add_payment_error_text'));
      trackActionForAdobe({ action: AnalyticsAction.addNewCard });
      onGoBack?.();
    },
  });
}
