/*
 * Draws a row with two halves: on the left how many days the member's points cover, or a text that
 * they don't suffice, and on the right the points that one day takes. The balance and its block
 * come from the store, the figures of the class from the item.
 */
import { StyleSheet, View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Text } from '@/design-system';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { numberWithCommas } from '@/foundation/texts';
import { tx } from '@/localization';
import { getFreeDays, isBalanceBlocked } from '@/state/formatters/points';
import { selectPointsNotRedeemable } from '@/state/selectors/loyalty';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

interface RedemptionDaysAndPointsProps {
  /**
   * Either figure may be missing; without redemption_points the right half shows 0.
   */
  item: Partial<Pick<VehicleClass, 'redemption_points' | 'kplus_max_redemption_days'>>;
  /** The line stands below the row instead of above it. */
  bottomBorder?: boolean;
}

/** How many days of a class the member's points pay for, and what a day takes. */
export function RedemptionDaysAndPoints({ item, bottomBorder = false }: RedemptionDaysAndPointsProps) {
  const points = useAppSelector(getMemberLoyaltyPoints);
  const isBlocked = isBalanceBlocked(useAppSelector(selectPointsNotRedeemable));
  // A blocked balance counts as 0 days however many points it holds, so it gets the same text as a
  // balance that is too small.
  const days = isBlocked ? 0 : getFreeDays(points, item);
  return (
    <View accessible style={[styles.row, bottomBorder ? styles.lineBelow : styles.lineAbove]}>
      <View style={styles.half}>
        {days === 0 ? (
          <Text variant="bodySm">{tx('choose_your_rate_redeem_not_enough_points_subtitle')}</Text>
        ) : (
          <>
            <Text variant="bodySm">{tx('redemption_free_days_title')}</Text>
            <Text variant="bodyLgBold">
              {tx('redemption_free_days_subtitle', null, { number_of_days: String(days) }, true)}
            </Text>
          </>
        )}
      </View>
      <View style={styles.half}>
        <Text variant="headingLg">{numberWithCommas(item.redemption_points ?? 0)}</Text>
        <Text variant="bodySm">{tx('redemption_points_per_day')}</Text>
      </View>
    </View>
  );
}

/**
 * Both line styles share this colour. The side that has a hairline width decides where the line is
 * drawn, and bottomBorder picks one of the two.
 */
const line = { borderColor: Colors.secondary5 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.xxSmall, padding: Padding.xxSmall },
  lineAbove: { ...line, borderTopWidth: StyleSheet.hairlineWidth },
  lineBelow: { ...line, borderBottomWidth: StyleSheet.hairlineWidth },
  half: { flex: 1, justifyContent: 'center' },
});
