/*
 * Shows the pick-up and return moments of a rental in two equal halves with a thin line between
 * them. Each half splits its local date and time into a date and a time, formats the time, and
 * shows both under a title. One handler serves both halves: when it is given they are buttons with
 * an arrow, otherwise plain texts.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ClockText } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';
import { formatDateAndTime, formatTimeString } from '@/foundation/dates';
import { tx } from '@/localization';

interface ReservationDateTimePickerProps {
  /** Local: "2024-05-10T09:30". */
  pickUpTime?: ClockText;
  /**
   * Same form as the pick-up time. The two are not compared here, so their order is up to the
   * caller.
   */
  returnTime?: ClockText;
  /** Leads to where dates and times are changed. Without it they only show. */
  onPressLocationOrDate?: () => void;
}

/** Pick-up and return side by side. */
export const ReservationDateTimePicker = ({
  pickUpTime,
  returnTime,
  onPressLocationOrDate,
}: ReservationDateTimePickerProps) => (
  <View style={styles.row}>
    <Moment
      title={tx('reservation_pickup_date_cell_title')}
      spokenPrefix="Press to edit pick up date or time of"
      dateTime={pickUpTime}
      onPress={onPressLocationOrDate}
    />
    <View style={styles.divider} />
    <Moment
      title={tx('reservation_return_date_cell_title')}
      spokenPrefix="Press to edit return date or time of"
      dateTime={returnTime}
      onPress={onPressLocationOrDate}
    />
  </View>
);

interface MomentProps {
  title: string;
  /**
   * Spoken in place of the title when the half can be pressed, and followed by the date and time.
   */
  spokenPrefix: string;
  dateTime?: ClockText;
  /**
   * Gets no word of which half was pressed, as both are given the same function.
   */
  onPress?: () => void;
}

/**
 * The handler decides role, label, arrow and whether presses are taken, so these four can't
 * disagree. An absent time becomes an empty string and is still passed to the formatter.
 */
function Moment({ title, spokenPrefix, dateTime = '', onPress }: MomentProps) {
  const [date, time] = formatDateAndTime(dateTime);
  // Formatted once, because the label and the visible text must show the same time.
  const shownTime = formatTimeString(time);
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={`${onPress ? spokenPrefix : title} ${date} ${shownTime}`}
      disabled={!onPress}
      onPress={onPress}
      style={styles.moment}
    >
      <View style={styles.texts}>
        <Text variant="allCaps">{title}</Text>
        <Text variant="headingLg">{date}</Text>
        <Text variant="headingLg">{shownTime}</Text>
      </View>
      {onPress && <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  moment: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: Padding.xxSmall },
  texts: { flex: 1, gap: Spacing.quark },
  divider: { width: Strokes.hairline, backgroundColor: Colors.secondary3 },
});
