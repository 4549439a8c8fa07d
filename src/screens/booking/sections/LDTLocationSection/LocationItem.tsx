/*
 * Lays out two press targets next to each other in one row: the branch, which takes the free
 * width, and the map icon. They are siblings and not nested, so a press on the map does not start
 * the search as well. The row holds no state and hands both presses to its parent.
 */
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, IconButton, Text, type IconName } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { styles } from './styles';

interface LocationItemProps {
  locationName: string;
  /** The icon of its kind. */
  locationType?: IconName;
  onPress: () => void;
  onMapPress: () => void;
  /**
   * Comes after the row's own style and wins where both set the same key. The section passes false
   * when the return is not refused, which React Native skips.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A branch in a row, which leads to the search, and beside it the way to the map. */
export function LocationItem({
  locationName,
  locationType,
  onPress,
  onMapPress,
  containerStyle,
}: LocationItemProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={locationName}
        onPress={onPress}
        style={styles.branch}
      >
        {locationType && <Icon name={locationType} size={IconSize.large} color={Colors.primary1} />}
        <Text variant="headingMd" color={Colors.primary1} flexStyle={styles.name}>
          {locationName}
        </Text>
      </Pressable>
      <IconButton
        name="map"
        size={IconSize.large}
        buttonAccessibilityLabel={tx('get_directions_go_to_map_button')}
        viewStyle={styles.map}
        onPress={onMapPress}
      />
    </View>
  );
}
