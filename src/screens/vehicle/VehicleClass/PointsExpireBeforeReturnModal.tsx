/*
 * Warns that points expire before the car is returned and offers two ways on: going back to change
 * the dates, or paying with money. Points and expiry date come from the store as ready texts.
 * Paying only closes the modal; nothing in the reservation is changed here.
 */
import { StyleSheet } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal, Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { navigateBack } from '@/navigation';
import { selectLoyaltyPointsText, selectPointsExpirationText } from '@/state/selectors/loyalty';
import { useAppSelector } from '@/state/use-app-selector';

interface PointsExpireBeforeReturnModalProps {
  /**
   * Called by the close control and the pay button. The button for changing dates leaves the page
   * instead.
   */
  dismissModal: () => void;
  currencySymbol?: string;
}

/** Tells members that an earlier return would save their points. */
export function PointsExpireBeforeReturnModal({
  dismissModal,
  currencySymbol = '',
}: PointsExpireBeforeReturnModalProps) {
  const points = useAppSelector(selectLoyaltyPointsText);
  const date = useAppSelector(selectPointsExpirationText);
  // The result is a sequence of strings and elements, since points and brand name are set in bold.
  // That is why the line breaks are replaced piece by piece below: a string is rewritten, while an
  // element passes through unchanged.
  const message = txWithComponents('redemption_modal_points_redeem_message', null, {
    points: <Text variant="bodyBold">{points}</Text>,
    brandname: <Text variant="bodyBold">{tx('redemption_redeem_points_brandname')}</Text>,
  });
  const modifyDates = () => {
    trackActionForAdobe({ action: AnalyticsAction.pointsExpModifyDate });
    navigateBack();
  };
  // Money is what remains once points are ruled out, so the user can simply go on in the list.
  const pay = () => {
    trackActionForAdobe({ action: AnalyticsAction.pointsExpPayCash });
    dismissModal();
  };
  return (
    <Modal.Root id={ModalIds.pointsExpireBeforeReturn}>
      <Modal.Close onPress={dismissModal} />
      <Modal.Title closeIcon title={tx('redemption_modal_points_expire_message', null, { date }, true)} />
      <Text flexStyle={styles.message}>
        {/* The dictionaries write a line break as a backslash and an n. */}
        {Array.from(message, piece =>
          typeof piece === 'string' ? piece.replaceAll(String.raw`\n`, '\n') : piece,
        )}
      </Text>
      <Modal.Button label={tx('redemption_modal_modify_dates_cta')} onPress={modifyDates} />
      <Modal.Button
        variant="secondary"
        label={tx('redemption_modal_pay_in_currency_cta', null, { currency: currencySymbol }, true)}
        onPress={pay}
      />
    </Modal.Root>
  );
}

const styles = StyleSheet.create({ message: { marginBottom: Spacing.small } });
