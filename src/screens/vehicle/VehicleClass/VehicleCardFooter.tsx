/*
 * Renders the pressable strip of a vehicle card, with the features of the class and an underlined
 * details link. The whole strip is one button, so a press anywhere in it runs the callback from
 * the props, and the link has no handler of its own. The visible link text stays the same in all
 * cases, while the label for screen readers changes with what the press leads to.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { VehicleFeatures } from '@/components/VehicleFeatures';
import type { VehicleClass } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface VehicleCardFooterProps {
  item: VehicleClass;
  handleMoreDetailsClicked: () => void;
  /**
   * Takes precedence over the phone number in the label: with both present, a screen reader
   * announces that the app will be left, not that a call is needed.
   */
  shouldNavigateToTruckUrl: boolean;
}

/** Leads to the details of a class. */
export function VehicleCardFooter({
  item,
  handleMoreDetailsClicked,
  shouldNavigateToTruckUrl,
}: VehicleCardFooterProps) {
  const details = tx('reservation_car_class_details_button_title');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        shouldNavigateToTruckUrl
          ? tx('reservation_price_leave_the_app')
          : item.call_for_availability_phone_number
            ? tx('reservation_price_call_for_availability')
            : details
      }
      onPress={handleMoreDetailsClicked}
      style={styles.row}
    >
      <VehicleFeatures vehicle={item} />
      <View style={styles.details}>
        <Icon name="listCircle" size={IconSize.small} color={Colors.primary1} />
        <Text variant="bodySmLink" color={Colors.primary1} textDecorationLine="underline">
          {details}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.xxSmall,
    rowGap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingBottom: Padding.nano,
  },
  details: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
});
