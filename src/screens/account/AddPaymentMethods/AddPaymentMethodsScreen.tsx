/*
 * Joins the card entry form to the handlers of useAddPaymentMethodsScreen, under a header and a
 * full-screen loader. There are two ways back: the header's press gets onGoBack and leaves for the
 * profile, while the form's own onGoBack gets onDecline, which shows an error text and stays on
 * the page.
 */
import { BackHeader } from '@/components/BackHeader';
import { AddPaymentMethods } from '@/components/CardPage';
import { Screen } from '@/design-system';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { useAddPaymentMethodsScreen } from './useAddPaymentMethodsScreen';

/** The page on which a member enters a new card for the profile. */
export function AddPaymentMethodsScreen() {
  const { startPaymentMethodSession, onSuccess, onError, onDecline, onGoBack, onErrorClosed } =
    useAddPaymentMethodsScreen();
  return (
    <Screen
      header={<BackHeader title={tx('add_card_navigation_title')} onPressBack={onGoBack} />}
      scrolls={false}
      modals={<LoadingModal id={ModalIds.addPaymentMethodLoading} fullScreen />}
      onErrorClosed={onErrorClosed}
    >
      <AddPaymentMethods
        startPaymentMethodSession={startPaymentMethodSession}
        onSuccess={onSuccess}
        onError={onError}
        onGoBack={onDecline}
      />
    </Screen>
  );
}
