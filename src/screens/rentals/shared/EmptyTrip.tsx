/*
 * Draws an icon above a centred text, on a white ground as wide as its parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';

export const EmptyTripTestID = 'EmptyTrip';

interface EmptyTripProps {
  description: string;
  /**
   * Comes after the own style in the array, so it wins where both set the same property.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** Stands where a rental would be. */
export function EmptyTrip({ description, containerStyles }: EmptyTripProps) {
  return (
    <View testID={EmptyTripTestID} style={[emptyTripStyle.container, containerStyles]}>
      <Icon name="book2" color={Colors.primaryBlack} size={IconSize.xLarge} />
      <Text textAlign="center">{description}</Text>
    </View>
  );
}

/**
 * Exported along with the component, so a change here also reaches whatever else uses the style.
 */
export const emptyTripStyle = StyleSheet.create({
  container: {
    alignItems: 'center',
    gap: Spacing.nano,
    width: '100%',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.large,
    backgroundColor: Colors.primaryWhite,
  },
});
