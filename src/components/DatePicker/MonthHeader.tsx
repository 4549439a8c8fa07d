import { View } from 'react-native';

import { Text } from '@/design-system';
import { useAppTheme } from '@/design-system/theme';
import { getMonths, type Clock } from '@/foundation/dates';
import { tx } from '@/localization';
import { monthHeaderStyles as styles } from './styles';

interface MonthHeaderProps {
  /** A day of the month. */
  month: Clock;
  /** Explains the days after the latest return too. */
  isModifyReturn?: boolean;
}

/** The name of a month, and what the looks of its days mean. */
export function MonthHeader({ month, isModifyReturn = false }: MonthHeaderProps) {
  const { colors } = useAppTheme();
  const title = `${getMonths()[month.month()]} ${month.year()}`;
  return (
    <View accessible accessibilityLabel={title} style={styles.container}>
      <Text variant="headingLg" flexStyle={styles.title}>
        {title}
      </Text>
      <View style={[styles.legend, { backgroundColor: colors.secondary3 }]}>
        <Text variant="bodyDisclaimer">{tx('reservation_calendar_closed_dates')}</Text>
      </View>
      {isModifyReturn && (
        <View style={[styles.legend, styles.outlined]}>
          <Text variant="bodyDisclaimer">{tx('modify_return_duration_exceeded')}</Text>
        </View>
      )}
    </View>
  );
}
