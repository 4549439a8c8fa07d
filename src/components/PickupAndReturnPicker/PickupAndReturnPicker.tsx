/*
 * Draws the pick-up and the return as two columns of `DateAndTimeField`, with the times below the
 * dates on a time picker screen. It holds no state: texts, selection and press handlers come in as
 * props, which `usePickupAndReturnPicker` makes from the store. An empty text is replaced by a
 * callout that asks for the value.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { formatTimeString } from '@/foundation/dates';
import { tx, type TextKey } from '@/localization';
import type { DateTimeField } from '@/state/app-ui-state';
import { DateAndTimeField } from './DateAndTimeField';
import { styles } from './styles';

/**
 * The hook returns all of these but `isTimePickerScreen`, which the screen adds itself.
 */
export interface PickupAndReturnPickerProps {
  /** Shows the times too. */
  isTimePickerScreen?: boolean;
  /** What is being chosen. */
  selected: DateTimeField | null | undefined;
  /** As shown; empty when not chosen, as the other three. */
  pickupDateString: string;
  /** "HH:mm" */
  pickupTimeString: string;
  /**
   * While this is empty, the field takes no presses unless it is the selected one.
   */
  returnDateString: string;
  /** "HH:mm" */
  returnTimeString: string;
  /**
   * Not called while only the return can change, unless the pick-up date is itself selected; the
   * same holds for the pick-up time.
   */
  onPickupDateFieldPressed: () => void;
  onPickupTimeFieldPressed: () => void;
  onReturnDateFieldPressed: () => void;
  onReturnTimeFieldPressed: () => void;
  /** Only the return of a current rental can change. */
  isModifyReturn: boolean;
}

/** Stands above a calendar or a time picker: what is chosen so far, and for which side the next choice counts. */
export function PickupAndReturnPicker({
  isTimePickerScreen = false,
  selected,
  isModifyReturn,
  ...picker
}: PickupAndReturnPickerProps) {
  // The name tells only the side, so "pickupDate" and "pickupTime" share one; the label has to
  // tell them apart for a screen reader.
  const propsOf = (field: DateTimeField) => ({
    name: tx(field.startsWith('pickup') ? 'trip_summary_pick_up' : 'trip_summary_return'),
    isSelected: selected === field,
    isModifyReturn,
  });
  // `Caption` gets the same text keys as `propsOf`, so what is read out as the name of a field
  // matches the heading above it.
  return (
    <View style={styles.band}>
      <View style={styles.column}>
        <Caption title="trip_summary_pick_up" />
        <DateAndTimeField
          {...propsOf('pickupDate')}
          label={picker.pickupDateString || tx('reservation_scheduler_pickup_date_callout')}
          disabled={isModifyReturn}
          onPress={picker.onPickupDateFieldPressed}
        />
        {isTimePickerScreen && (
          <DateAndTimeField
            {...propsOf('pickupTime')}
            label={
              formatTimeString(picker.pickupTimeString) || tx('reservation_scheduler_pickup_time_callout')
            }
            disabled={isModifyReturn}
            topBorder
            onPress={picker.onPickupTimeFieldPressed}
          />
        )}
      </View>
      <View style={styles.column}>
        <Caption title="trip_summary_return" />
        <DateAndTimeField
          {...propsOf('returnDate')}
          label={picker.returnDateString || tx('reservation_scheduler_return_date_callout')}
          disabled={picker.returnDateString === ''}
          onPress={picker.onReturnDateFieldPressed}
        />
        {isTimePickerScreen && (
          <DateAndTimeField
            {...propsOf('returnTime')}
            label={
              formatTimeString(picker.returnTimeString) || tx('reservation_scheduler_return_time_callout')
            }
            topBorder
            onPress={picker.onReturnTimeFieldPressed}
          />
        )}
      </View>
    </View>
  );
}

const Caption = ({ title }: { title: TextKey }) => (
  <View style={styles.caption}>
    <Text variant="allCaps">{tx(title)}</Text>
  </View>
);
