/*
 * Lays out pickup and return as two sections, each a date above a time. They sit side by side, or
 * one above the other when text is large. Whether an entry can be pressed hangs on its handler
 * alone: the pickup gets none and stays plain text, while the return gets both and shows edit
 * icons. A return without a time shows a highlighted prompt in its place.
 */
import { Pressable, View } from 'react-native';

import { Icon, Separator, Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { styles } from './styles';

interface ModifyReturnPickupReturnDateProps {
  pickupDate: string;
  pickupTime: string;
  returnDate: string;
  /**
   * An empty string brings up the prompt to select a time.
   */
  returnTime: string;
  onReturnDatePressed: () => void;
  onReturnTimePressed: () => void;
}

/** When the rental began, and when it ends. Only the end can be changed. */
export function ModifyReturnPickupReturnDate(props: ModifyReturnPickupReturnDateProps) {
  const { isTextLarge } = useTextSize();
  return (
    <View style={[styles.sections, !isTextLarge && styles.beside]}>
      <DatetimeSection
        title={tx('modify_return_pickup')}
        displayDate={props.pickupDate}
        displayTime={props.pickupTime}
      />
      <DatetimeSection
        title={tx('modify_return_details')}
        displayDate={props.returnDate}
        displayTime={props.returnTime}
        onDatePressed={props.onReturnDatePressed}
        onTimePressed={props.onReturnTimePressed}
      />
    </View>
  );
}

interface DatetimeSectionProps {
  title: string;
  displayDate: string;
  displayTime: string;
  /** Makes a button of the date. */
  onDatePressed?: () => void;
  /** Makes a button of the time. */
  onTimePressed?: () => void;
}

/**
 * An empty time with a handler gives the prompt; an empty time without one, as for a pickup, stays
 * a plain row, since there is nothing to press. Side by side, fill gives both sections an equal
 * share of the width; stacked, it is left out so that each keeps its own height.
 */
const DatetimeSection = (section: DatetimeSectionProps) => (
  <ReservationSection title={section.title} containerStyle={!useTextSize().isTextLarge && styles.fill}>
    <DatetimeButton label={section.displayDate} onPress={section.onDatePressed} />
    <Separator style={styles.line} />
    {section.displayTime || !section.onTimePressed ? (
      <DatetimeButton label={section.displayTime} onPress={section.onTimePressed} />
    ) : (
      <EmptyReturnTimeButton onPress={section.onTimePressed} />
    )}
  </ReservationSection>
);

/**
 * Role, disabled state and edit icon all derive from onPress, so a row cannot look editable while
 * it ignores presses.
 */
const DatetimeButton = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Pressable
    accessibilityRole={onPress ? 'button' : 'text'}
    accessibilityLabel={label}
    disabled={!onPress}
    onPress={onPress}
    style={styles.button}
  >
    <Text variant="bodyLg" flexStyle={styles.fill}>
      {label}
    </Text>
    {onPress && <Icon name="edit1" size={IconSize.large} color={Colors.primary1} />}
  </Pressable>
);

/** A new day has no time yet. */
function EmptyReturnTimeButton({ onPress }: { onPress: () => void }) {
  // Used for both the visible text and the accessibility label, so the two cannot drift apart.
  const label = tx('reservation_location_select_time_label');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, styles.missing]}
    >
      <Icon name="clock" size={IconSize.large} color={Colors.primaryWhite} />
      <Text variant="bodyLgBold" color={Colors.primaryWhite} flexStyle={styles.fill}>
        {label}
      </Text>
    </Pressable>
  );
}
