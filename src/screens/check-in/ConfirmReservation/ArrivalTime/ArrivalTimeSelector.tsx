/*
 * Shows the pickup time of the ticket in a dropdown field and lets the renter move it through a
 * sheet of half hours. The hook holds the open state and the chosen row; this component passes
 * them to the field and the sheet and keeps no state itself. The field shows the ticket's time, so
 * a row tapped in the sheet doesn't change it. A new time appears there once the caller hands down
 * another `pickupTime`.
 */
import { StyleSheet, View } from 'react-native';

import { Dropdown, Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { DisclaimerMessage } from '../../shared/payment/DisclaimerMessage';
import { writeTime } from '../ticket-times';
import { TimePickerDragModal } from './TimePickerDragModal';
import { useArrivalTimeSelector, type ArrivalTimeProps } from './useArrivalTimeSelector';

/**
 * Apart from `testId`, the props go to the hook unchanged.
 */
interface ArrivalTimeSelectorProps extends ArrivalTimeProps {
  testId?: string;
}

/** The time of arrival, which can be moved by some hours. */
export function ArrivalTimeSelector({ testId, ...props }: ArrivalTimeSelectorProps) {
  // Field and back button share one toggle that takes no argument, so each call flips the state
  // whatever value is passed to it.
  const arrival = useArrivalTimeSelector(props);
  return (
    <View style={styles.selector} testID={testId}>
      <Dropdown
        title={tx('check_in_confirm_pickup_time_label')}
        label={writeTime(props.pickupTime)}
        accessibilityLabel={tx('check_in_confirm_arrival_reservation_time')}
        width="100%"
        open={arrival.isTimePickerOpen}
        setOpen={arrival.toggleTimePickerOpen}
      />
      <DisclaimerMessage>
        <Text variant="bodySm">
          {tx('check_in_confirm_arrival_time_text1_paragraph1')}
          <Text variant="bodySmBold">{` ${tx('check_in_confirm_arrival_time_text2_paragraph1')} `}</Text>
          {tx('check_in_confirm_arrival_time_text3_paragraph1')}
        </Text>
      </DisclaimerMessage>
      <Text variant="bodyDisclaimer">{tx('check_in_confirm_pickup_time_modify_message')}</Text>
      <TimePickerDragModal
        data={arrival.intervals}
        isOpen={arrival.isTimePickerOpen}
        selectedItem={arrival.selectedTimeSlot}
        onTimeSlotPress={arrival.onPickerCellPress}
        onDonePress={() => void arrival.onTimePicked()}
        onBackPress={arrival.toggleTimePickerOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({ selector: { gap: Spacing.xxxSmall } });
