/*
 * Draws the stepper for the days paid with points, the price before and after, and the button to
 * go on. It computes no prices: counts, limits, amounts and handlers come from
 * useRedeemPointsScreen, and each press goes back there. While a price is being fetched the button
 * to go on is disabled, so nobody continues with a total that does not belong to the chosen days.
 */
import { View } from 'react-native';

import { KovaraPlusBanner } from '@/components/KovaraPlusBanner/KovaraPlusBanner';
import { ReservationButton } from '@/components/ReservationButton/ReservationButton';
import { IconButton, Screen, Text } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { ToastIds } from '@/foundation/constants';
import { numberWithCommas } from '@/foundation/texts';
import { tx } from '@/localization';
import { asCounter } from '@/platform/taps';
import { RedeemPointsIds, styles } from './styles';
import { useRedeemPointsScreen } from './useRedeemPointsScreen';

/** Lets a member pay days of the rental with points. */
export function RedeemPointsScreen() {
  // Kept whole as well as taken apart below, so that amounts and handlers can be read from it
  // where they are used.
  const redemption = useRedeemPointsScreen();
  // The points may still be undefined, in which case the subtitle gets an empty text in place of a
  // number. The plus button passes on presses even when disabled, through onDisabledPress, so that
  // the user can be told why the count does not grow.
  const { points, redemptionCount, disableIncrement, disableDecrement } = redemption;
  // With large text the totals move out of the bottom bar into the content, so that the bar does
  // not take up the room of the stepper.
  const { isTextLarge } = useTextSize();
  // Names the current count and also both buttons, which are read out as the count they lead to.
  // With 2 days chosen, minus reads 1 and plus reads 3. A button that is disabled names the limit
  // instead: 0 for minus, the current count for plus.
  const nameOf = (days: number) => `${tx('redemption_picker_cell_stepper_title')} ${days}`;
  // Built once and placed in one of two spots, never in both, as the two conditions below exclude
  // each other.
  const totals = <Totals before={redemption.reservationTotalAmount} credit={redemption.creditDays} />;
  return (
    <Screen
      hasFields={false}
      bottomBar={
        <>
          {!isTextLarge && totals}
          <ReservationButton
            buttonLabel={tx('redemption_footer_title')}
            reservationTotalAmount={redemption.totalOwedAmount}
            totalAmountSubtitle={tx('redemption_price_subtitle_after_points')}
            isCalculatingTotal={redemption.isFetching}
            disabled={redemption.isFetching}
            onPress={redemption.handleContinue}
          />
        </>
      }
      toasts={{ [ToastIds.maxRedemptionReached]: tx('redemption_max_redeemable_days_reached_toast') }}
    >
      <KovaraPlusBanner />
      <View style={styles.content} testID={RedeemPointsIds.content}>
        <Text variant="headingMdBold" textAlign="center" accessibilityRole="header">
          {tx('redemption_picker_cell_title')}
        </Text>
        <Text>
          {tx(
            'redemption_picker_cell_subtitle',
            null,
            { points: points === undefined ? '' : numberWithCommas(points) },
            true,
          )}
        </Text>
        <View style={styles.stepper}>
          <IconButton
            ref={asCounter}
            name="minus2"
            size={IconSize.large}
            color={Colors.primaryWhite}
            disabled={disableDecrement}
            onPress={redemption.decrementDay}
            viewStyle={styles.step}
            buttonAccessibilityLabel={nameOf(disableDecrement ? 0 : redemptionCount - 1)}
            testID={RedeemPointsIds.decrement}
          />
          <Text variant="headingMdBold" textAlign="center" aria-live="polite" flexStyle={styles.days}>
            {nameOf(redemptionCount)}
          </Text>
          <IconButton
            ref={asCounter}
            name="plus4"
            size={IconSize.large}
            color={Colors.primaryWhite}
            disabled={disableIncrement}
            onPress={redemption.incrementDay}
            onDisabledPress={redemption.onDisabledPress}
            viewStyle={styles.step}
            buttonAccessibilityLabel={nameOf(disableIncrement ? redemptionCount : redemptionCount + 1)}
            testID={RedeemPointsIds.increment}
          />
        </View>
        <Text>{`${tx('redemption_picker_cell_footer')} ${numberWithCommas(redemption.pointsSpent)}`}</Text>
      </View>
      {isTextLarge && totals}
    </Screen>
  );
}

/** What the points take off the price. */
const Totals = ({ before, credit }: { before: string; credit: string }) => (
  <View style={styles.totals}>
    <View style={styles.row}>
      <Text flexStyle={styles.label}>{tx('redemption_total_cell_title')}</Text>
      <Text textDecorationLine="line-through">{before}</Text>
    </View>
    <View style={styles.row}>
      <View style={styles.label}>
        <Text>{tx('redemption_credit_cell_title')}</Text>
        <Text variant="bodyDisclaimer">{tx('redemption_credit_cell_subtitle')}</Text>
      </View>
      <Text>{credit}</Text>
    </View>
  </View>
);
