import {
  StyleSheet,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { TextButtonWithIcon, type TextButtonSize } from '@/design-system/components/button';
import { Icon } from '@/design-system/components/icon';
import { Text } from '@/design-system/components/text';
import type { IconName } from '@/design-system/icons';
import { Colors, IconSize, Padding, Spacing, useAppTheme } from '@/design-system/theme';

export const LocationDateInfoTestID = 'LocationDateInfo';
export const CalendarIconTestID = 'CalendarIcon';

interface LocationDateInfoProps {
  title?: string;
  /** Name of the branch, a link. */
  location?: string;
  /** In front of the branch. */
  locationIcon?: IconName;
  /** At the right end of the link. */
  locationRightIconName?: IconName;
  onLocationPress?: (event: GestureResponderEvent) => void;
  /** Date and time as people read them. */
  date?: string;
  /** Colour of the calendar icon, near-black when absent. */
  locationIconColor?: ColorValue;
  /** Size of the link, "medium" when absent. */
  textSize?: TextButtonSize;
  /** Takes the place of the block's own style as a whole. */
  style?: StyleProp<ViewStyle>;
  /** "LocationDateInfo" when absent. */
  testID?: string;
}

export function LocationDateInfo({
  title,
  location,
  locationIcon,
  locationRightIconName,
  onLocationPress,
  date,
  locationIconColor = Colors.primaryBlack,
  textSize = 'medium',
  style = styles.block,
  testID = LocationDateInfoTestID,
}: LocationDateInfoProps) {
  const { component } = useAppTheme();
  return (
    <View testID={testID} style={style}>
      <Text variant="bodyBold" flexStyle={styles.title}>
        {title}
      </Text>
      <TextButtonWithIcon
        title={location}
        textSize={textSize}
        leftIconName={locationIcon}
        leftIconSize={IconSize.large}
        leftIconStyle={styles.locationIcon}
        rightIconName={locationRightIconName}
        rightIconStyle={styles.rightIcon}
        onPress={onLocationPress}
        labelStyle={styles.locationLabel}
        style={[styles.location, locationRightIconName && styles.roomForRightIcon]}
      />
      <View style={[component.container.row, styles.dateRow]}>
        <Icon name="calendar2" size={IconSize.large} color={locationIconColor} testID={CalendarIconTestID} />
        <Text flexStyle={styles.date}>{date}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: Padding.xxSmall, marginBottom: Spacing.medium },
  title: { marginBottom: Spacing.xxSmall },
  location: { justifyContent: 'flex-start' },
  roomForRightIcon: { paddingRight: Spacing.medium },
  locationLabel: { textAlign: 'left' },
  locationIcon: { marginRight: Spacing.xxxSmall },
  rightIcon: { position: 'absolute', right: 0 },
  dateRow: { marginTop: Spacing.xxxSmall },
  date: { flexShrink: 1, paddingLeft: Spacing.xxxSmall },
});
