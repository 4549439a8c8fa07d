/*
 * Shows pick-up and return side by side, each with a date and, once that is chosen, a time. The
 * parent owns all four texts; a press just records which one is meant and opens the page for it.
 * Empty texts drive everything: they decide which buttons exist, which are disabled and what they
 * say.
 */
import { View } from 'react-native';

import { ReservationSection } from '@/design-system/components/sections';
import { formatTimeString } from '@/foundation/dates';
import { tx } from '@/localization';
import { navigateTo, type RouteDestination } from '@/navigation';
import type { DateTimeField } from '@/state/app-ui-state';
import { DateButton } from './DateButton';
import { styles } from './styles';

interface LDTPickupReturnDateProps {
  /** As shown. Empty when not chosen, as the other three. */
  pickupDateString: string;
  /** "HH:mm" */
  pickupTimeString: string;
  returnDateString: string;
  /** "HH:mm" */
  returnTimeString: string;
  /** Where a date is picked. */
  calendarPath: RouteDestination;
  /** Where a time is picked. */
  timePickerPath: RouteDestination;
  /** Remembers which of the four is being picked, before its page opens. */
  setSelectedDateTimeOption: (option: DateTimeField) => void;
}

/** Dates and times of pick-up and return; a press on one leads to where it is picked. Each waits for the one before. */
export function LDTPickupReturnDate({
  pickupDateString,
  pickupTimeString,
  returnDateString,
  returnTimeString,
  calendarPath,
  timePickerPath,
  setSelectedDateTimeOption,
}: LDTPickupReturnDateProps) {
  // Returns a handler, so nothing happens while rendering. The option is set first because one
  // calendar path and one time path each serve two fields.
  const pick = (option: DateTimeField, path: RouteDestination) => () => {
    setSelectedDateTimeOption(option);
    navigateTo(path);
  };
  // The order of choice is pick-up date, return date, pick-up time, return time. With just a
  // pick-up date, the return date opens up but the pick-up time stays disabled; it waits for the
  // return date.
  return (
    <View style={styles.columns}>
      <DateColumn
        title={tx('reservation_pickup_date_cell_title')}
        date={pickupDateString}
        time={pickupTimeString}
        canPickDate
        canPickTime={returnDateString !== ''}
        onDatePress={pick('pickupDate', calendarPath)}
        onTimePress={pick('pickupTime', timePickerPath)}
      />
      <DateColumn
        title={tx('reservation_return_date_cell_title')}
        date={returnDateString}
        time={returnTimeString}
        canPickDate={returnDateString !== '' || pickupDateString !== ''}
        canPickTime={pickupTimeString !== ''}
        onDatePress={pick('returnDate', calendarPath)}
        onTimePress={pick('returnTime', timePickerPath)}
      />
    </View>
  );
}

interface DateColumnProps {
  title: string;
  date: string;
  time: string;
  /**
   * Matters while the date is missing; a chosen date can be changed at any time.
   */
  canPickDate: boolean;
  /**
   * Matters once there is a date, since no time button is drawn before that.
   */
  canPickTime: boolean;
  onDatePress: () => void;
  onTimePress: () => void;
}

/**
 * Without a date, a time that is still set stays out of sight: a return with "" and "12:00" shows
 * the date button alone. A time that is set can also be disabled, as when a return has "12:00" but
 * the pick-up time is empty.
 */
const DateColumn = ({
  title,
  date,
  time,
  canPickDate,
  canPickTime,
  onDatePress,
  onTimePress,
}: DateColumnProps) => (
  <ReservationSection title={title} containerStyle={styles.column}>
    {date ? (
      <>
        <DateButton name={title} title={date} onPress={onDatePress} style={styles.date} />
        {time ? (
          <DateButton
            name={title}
            title={formatTimeString(time)}
            disabled={!canPickTime}
            onPress={onTimePress}
          />
        ) : (
          <DateButton
            name={title}
            title={tx('reservation_location_select_time_label')}
            missingIcon="clock"
            disabled={!canPickTime}
            onPress={onTimePress}
          />
        )}
      </>
    ) : (
      <DateButton
        name={title}
        title={tx('date_select_section_title')}
        missingIcon="calendar2"
        disabled={!canPickDate}
        onPress={onDatePress}
        style={styles.onlyButton}
      />
    )}
  </ReservationSection>
);
