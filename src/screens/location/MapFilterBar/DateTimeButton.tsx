import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/design-system';
import { Colors, Padding, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

interface DateTimeButtonProps {
  /** Whose date and time it is, for screen readers. */
  name: string;
  /** As shown. Empty for any day, which has no time either. */
  date: string;
  /** As shown. Empty for any time. */
  time: string;
  onPressDate: () => void;
  onPressTime: () => void;
  testID: string;
}

/** A date and its time, each of which leads to where it is picked. */
export const DateTimeButton = ({
  name,
  date,
  time,
  onPressDate,
  onPressTime,
  testID,
}: DateTimeButtonProps) => (
  <View style={styles.pair} testID={testID}>
    <TextButton
      title={date || tx('locations_map_any_day_label')}
      accessibilityName={name}
      textSize="medium"
      style={styles.button}
      onPress={onPressDate}
    />
    {date !== '' && (
      <>
        <View style={styles.separator} />
        <TextButton
          title={time || tx('locations_map_any_time_label')}
          accessibilityName={name}
          textSize="medium"
          style={styles.button}
          onPress={onPressTime}
        />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  pair: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  button: { flexShrink: 1, justifyContent: 'center', minHeight: 40, paddingHorizontal: Padding.nano },
  separator: { width: Strokes.hairline, height: 20, backgroundColor: Colors.secondary5 },
});
