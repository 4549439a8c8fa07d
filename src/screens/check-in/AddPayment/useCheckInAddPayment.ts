/*
 * Supplies the add-payment page with its texts and handlers. Starting a session asks the server
 * for a card page in a given name; when that reports success, the card is recorded under a loader
 * and the renter returns to the step that asked for it. Failures are told through tellCardFailure,
 * and a refusal is also kept as the check-in error message until the error is closed or a card
 * succeeds.
 */
import { tellCardFailure, tellOnlyWhoWaits } from '@/components/SavedPayments';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { splitContentKey } from '@/foundation/texts';
import { tx } from '@/localization';
import { dismissToScreen, navigateBack } from '@/navigation';
import { recordCheckInCard } from '@/services/booking/check-in-card';
import { checkInPaymentInitiate } from '@/services/calls/check-in';
import { isApiError } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectCheckInDriverInfo, selectHasPaymentMethodStep } from '@/state/selectors/check-in-session';
import { setCheckInErrorMessage } from '@/state/slices/account';
import { useStepCall, useStepFailure } from '../shared/useStepCall';
import { useStep } from '../steps';

/**
 * Put before the inserted phrase so that the finished text can be split there, and the phrase
 * shown in bold, wherever a translation places it.
 */
const MARK = '@@';

export function useCheckInAddPayment() {
  const underLoader = useStepCall({ loader: ModalIds.checkinAddPaymentMethodLoading });

  /** To the step that asked for the card. */
  const { pathname: paymentDetails } = useStep('checkInPaymentDetails');
  // Reads the store when called, not when rendered, so the target fits the check-in as it is then.
  const onGoBack = () =>
    dismissToScreen({
      pathname: selectHasPaymentMethodStep(globalState())
        ? RouteConstants.checkInPaymentMethod
        : paymentDetails,
    });

  const tellFailure = (failure: unknown) => tellCardFailure(failure, navigateBack);

  const secure_connection = MARK + tx('check_in_add_payment_secure_connection');
  return {
    paymentBannerText: splitContentKey(
      tx('check_in_add_payment_bottom_alert_text', null, { secure_connection }),
      MARK,
    ),
    /** In the name of the member, whoever drives. */
    startPaymentMethodSession: (firstName?: string, lastName?: string) => {
      const driver = selectCheckInDriverInfo(globalState())?.profile.basic_profile;
      // Each name falls back on its own, and only when it is null or undefined; an empty string is
      // passed on as it is.
      return checkInPaymentInitiate(
        firstName ?? driver?.first_name ?? '',
        lastName ?? driver?.last_name ?? '',
        tellOnlyWhoWaits,
      );
    },
    onSuccess: (sessionId: string) =>
      underLoader(
        async () => {
          await recordCheckInCard(sessionId);
          setCheckInErrorMessage('');
          // Returned and not called, so that the loader's helper does the navigation once the card
          // is recorded.
          return onGoBack;
        },
        {
          onFailure: failure => {
            // Only an error from the server has a message fit to keep; any other failure clears
            // the old one.
            setCheckInErrorMessage(isApiError(failure) ? failure.message : '');
            tellFailure(failure);
          },
        },
      ),
    /** There is no page for a card, and none is needed once the check-in counts. */
    onError: useStepFailure(tellFailure),
    onGoBack,
    onErrorClosed: () => {
      setCheckInErrorMessage('');
      navigateBack();
    },
  };
}
