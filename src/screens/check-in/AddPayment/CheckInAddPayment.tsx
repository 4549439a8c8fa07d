/*
 * Shows the page for entering a card: an explanation, a banner and the card form. The component
 * keeps no state of its own; useCheckInAddPayment supplies the session, the handlers for success,
 * error and going back, and the banner text. The loading modal has the same id that the hook gives
 * to its loader, so the two must change together.
 */
import { StyleSheet } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Banner } from '@/components/Banner';
import { AddPaymentMethods } from '@/components/CardPage';
import { Screen, Text } from '@/design-system';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { Padding } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { useCheckInAddPayment } from './useCheckInAddPayment';

/** The page on which the renter enters the card for the rental. */
export function CheckInAddPayment() {
  const card = useCheckInAddPayment();
  // The banner text comes in parts, plain before bold. The default lets trim run when there is no
  // first part, while a lacking bold part stays undefined.
  const [message = '', boldMessage] = card.paymentBannerText;
  return (
    <Screen
      header={<BackHeader title={tx('check_in_add_payment_nav_title')} />}
      scrolls={false}
      modals={<LoadingModal id={ModalIds.checkinAddPaymentMethodLoading} fullScreen />}
      onErrorClosed={card.onErrorClosed}
    >
      <Text flexStyle={styles.text}>{tx('check_in_add_payment_bottom_text')}</Text>
      <Banner iconName="protection" message={message.trim()} boldMessage={boldMessage} />
      <AddPaymentMethods
        startPaymentMethodSession={card.startPaymentMethodSession}
        onSuccess={card.onSuccess}
        onError={card.onError}
        onGoBack={card.onGoBack}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ text: { padding: Padding.xxSmall } });
