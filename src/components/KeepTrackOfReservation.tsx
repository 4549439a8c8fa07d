/*
 * Draws a titled block with a check box and an info button beside it. It is fully controlled: the
 * status comes in as a prop, presses go out through two separate handlers, and nothing is
 * remembered here.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Checkbox, type CheckboxStatus } from '@/design-system/components/checkbox';
import { IconButton } from '@/design-system/components/icon-button';
import { Text } from '@/design-system/components/text';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

/**
 * Fallback for the outer block; two blocks on one screen need testIDs of their own to be told
 * apart.
 */
export const KeepTrackOfReservationTestID = 'KeepTrackOfReservation';

interface KeepTrackOfReservationProps {
  title: string;
  /** Beside the check box. */
  label: string;
  /**
   * Owned by the parent, which has to pass a new status after a press for the tick to change.
   */
  checkBoxStatus: CheckboxStatus;
  handleSwitchCheckBoxStatus: (event: GestureResponderEvent) => void;
  /**
   * Independent of the check box, so asking for information leaves the status as it is.
   */
  onIconPressed: (event: GestureResponderEvent) => void;
  /** "KeepTrackOfReservation" when absent. */
  testID?: string;
}

export function KeepTrackOfReservation({
  title,
  label,
  checkBoxStatus,
  handleSwitchCheckBoxStatus,
  onIconPressed,
  testID = KeepTrackOfReservationTestID,
}: KeepTrackOfReservationProps) {
  return (
    <View testID={testID} style={styles.block}>
      <Text accessibilityRole="header" variant="bodyLgBold">
        {title}
      </Text>
      <View style={styles.row}>
        <View style={styles.checkbox}>
          <Checkbox title={label} status={checkBoxStatus} onPress={handleSwitchCheckBoxStatus} />
        </View>
        <IconButton
          name="info"
          size={IconSize.medium}
          color={Colors.primary1}
          viewStyle={styles.info}
          buttonAccessibilityLabel={tx('{more information}', '{more information}')}
          onPress={onIconPressed}
        />
      </View>
    </View>
  );
}

/**
 * The check box may shrink, so a long label gives way within the row instead of pushing the info
 * button out of it.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.xxSmall, padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  checkbox: { flexShrink: 1 },
  // With the room around it, a target of 48.
  info: { padding: Padding.quark },
});
