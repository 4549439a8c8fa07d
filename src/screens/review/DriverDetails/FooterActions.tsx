/*
 * Draws the buttons that leave the driver details. If no card is needed there is one button with
 * the caller's label; otherwise a primary button goes on to payment and a secondary one saves and
 * goes back.
 */
import { Button } from '@/design-system';
import { tx } from '@/localization';
import { DriverDetailsFooterActionsTestIds } from './styles';

interface FooterActionsProps {
  disabled: boolean;
  /** Of the only button, where nothing has to be paid now. */
  label: string;
  /**
   * Chooses between the two layouts; when true, label is not used.
   */
  paymentMethodNeedsToBeAdded: boolean;
  /** Both validate first, so that a press on a grey button marks what is wrong. */
  onPressContinue: () => void;
  onPressContinueToPayment: () => void;
}

export function FooterActions({
  disabled,
  label,
  paymentMethodNeedsToBeAdded,
  onPressContinue,
  onPressContinueToPayment,
}: FooterActionsProps) {
  // The const assertion keeps '100%' as a literal type instead of widening it to string. Both
  // layouts share these settings, so their buttons are enabled and disabled together.
  const settings = { width: '100%', disabled } as const;
  if (!paymentMethodNeedsToBeAdded) {
    return (
      <Button
        {...settings}
        label={label}
        onPress={onPressContinue}
        onDisabledPress={onPressContinue}
        testID={DriverDetailsFooterActionsTestIds.continue}
      />
    );
  }
  return (
    <>
      <Button
        {...settings}
        label={tx('continue_to_payment_cta')}
        onPress={onPressContinueToPayment}
        onDisabledPress={onPressContinueToPayment}
        testID={DriverDetailsFooterActionsTestIds.continueToPayment}
      />
      <Button
        {...settings}
        variant="secondary"
        label={tx('save_and_go_back_cta')}
        onPress={onPressContinue}
        onDisabledPress={onPressContinue}
        testID={DriverDetailsFooterActionsTestIds.continue}
      />
    </>
  );
}
