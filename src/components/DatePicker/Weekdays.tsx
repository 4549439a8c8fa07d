/*
 * Draws the names of the weekdays, turned so that the week begins with `firstDay`. The list of
 * names has to begin with Sunday: with a `firstDay` of 1, the first column takes `names[1]` and
 * the last one wraps round to `names[0]`.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { useAppTheme } from '@/design-system/theme';
import { getWeeksDaysShort } from '@/foundation/dates';
import { getCalendarTheme } from './styles';

/** The letters above the days. Screen readers pass them over. */
export function Weekdays({ firstDay }: { firstDay: number }) {
  const theme = getCalendarTheme(useAppTheme());
  const names = getWeeksDaysShort();
  return (
    <View aria-hidden style={theme.weekdays}>
      {names.map((_, index) => (
        <Text key={index} variant="bodySmBold" textAlign="center" flexStyle={theme.weekday}>
          {names[(index + firstDay) % names.length]}
        </Text>
      ))}
    </View>
  );
}
