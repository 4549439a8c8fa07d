/*
 * Offers the ways to pay for the chosen class, one row for each. The selected car code is looked
 * up first, and without a matching vehicle the route to the vehicle classes is given as the way
 * out. Amounts, messages and handlers come from useSelectPaymentOption. Each enabled row calls
 * onSelectOption with its own charge type, and the policies open from the modal as well as from
 * the link at the bottom.
 */
import { View } from 'react-native';

import { PaymentHelpButton } from '@/components/Prepay/PaymentHelpButton';
import { PrepayModal } from '@/components/Prepay/PrepayModal';
import { Screen, Text, TextButton } from '@/design-system';
import { RouteConstants, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { OnlyWith } from '@/navigation';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import { selectSingleVehicle, tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { PaymentOptionItem } from './PaymentOptionItem';
import { selectPaymentOptionsTestIds as testIds, styles } from './styles';
import { useSelectPaymentOption } from './useSelectPaymentOption';
import { VehicleDisplay } from './VehicleDisplay';

/** How the chosen class is to be paid. */
export const SelectPaymentOption = () => (
  <OnlyWith
    needed={state => selectSingleVehicle(selectSelectedCarCode(state))(state)}
    instead={{ pathname: RouteConstants.vehicleClass }}
  >
    <PaymentOptions />
  </OnlyWith>
);

/**
 * Paying now is offered in every case, paying later only with a total, and points only if
 * canRedeem holds. A guest whose pay-later total is '' sees one row, while a member with both
 * totals sees three. The pay-later row draws its lower border only when the points row follows.
 */
function PaymentOptions() {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  // The remaining fields stay together as screen. Its getRedeemOptionErrorMessage is called on
  // each render that shows the points row: a text from it disables the row and sends presses to
  // onPressDisabledRedeemOption, and no text leaves the row open to choose.
  const { selectedVehicle, onSelectOption, redemptionTotalAmount, ...screen } = useSelectPaymentOption();
  // An empty total means that there is no price in points. Guests don't get the row even if there
  // is one.
  const canRedeem = isSignedIn && redemptionTotalAmount !== '';
  return (
    <Screen
      toasts={{ [ToastIds.redemptionPointsUnsupported]: tx('currently_dont_allow_points_unsupported') }}
      modals={<PrepayModal onPressTerms={screen.navigateToPrepayPolicies} />}
    >
      {selectedVehicle && <VehicleDisplay vehicle={selectedVehicle} />}
      <View style={styles.headline}>
        <Text accessibilityRole="header" variant="bodyLgBold" flexStyle={styles.headlineText}>
          {tx('choose_your_rate_section_title')}
        </Text>
        <PaymentHelpButton testID={testIds.helpIcon} onPress={screen.onPressHelp} />
      </View>
      <PaymentOptionItem
        title={tx('choose_your_rate_pay_now_title')}
        subtitle={tx('reservation_pay_now_cancel_message')}
        amount={screen.prepayTotalAmount}
        amountSubtitle={tx('choose_your_rate_total_cost')}
        saveAmount={screen.diffPrepay}
        border
        testID={testIds.payNow}
        onPress={() => onSelectOption(ChargeTypeConsts.PREPAY)}
      />
      {screen.paylaterTotalAmount !== '' && (
        <PaymentOptionItem
          title={tx('choose_your_rate_pay_later_title')}
          subtitle={tx('reservation_pay_later_cancel_message')}
          amount={screen.paylaterTotalAmount}
          amountSubtitle={tx('choose_your_rate_total_cost')}
          border={canRedeem}
          testID={testIds.payLater}
          onPress={() => onSelectOption(ChargeTypeConsts.PAYLATER)}
        />
      )}
      {canRedeem && (
        <PaymentOptionItem
          title={tx('redemption_redeem_point_button_title')}
          subtitle={`${tx('redemption_header_points_header')}: ${screen.memberLoyaltyPoints}`}
          amount={redemptionTotalAmount}
          amountSubtitle={tx('redemption_picker_cell_subtitle', null, { points: '' }, true).trim()}
          disabledMessage={screen.getRedeemOptionErrorMessage()}
          testID={testIds.redeemPoints}
          onPress={() => onSelectOption(ChargeTypeConsts.REDEMPTION)}
          onDisabledPress={screen.onPressDisabledRedeemOption}
        />
      )}
      <View style={styles.links}>
        <TextButton
          title={tx('general_prepay_policies')}
          textSize="medium"
          style={styles.link}
          labelStyle={styles.linkText}
          onPress={screen.navigateToPrepayPolicies}
        />
        <TextButton
          title={tx('eu_terms_footer_text')}
          textSize="medium"
          style={styles.link}
          labelStyle={styles.linkText}
          onPress={screen.navigateToTermsAndConditions}
        />
      </View>
    </Screen>
  );
}
