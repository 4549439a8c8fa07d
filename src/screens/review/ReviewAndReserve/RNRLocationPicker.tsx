/*
 * Draws one branch of the booking as a titled cell with an icon and a name to press. The branch
 * comes from the store, and isReturnLocation picks which of the two is read. A screen can
 * therefore use the cell twice, with a title, handler and testID for each.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { getLocationIcon } from '@/state/formatters/location-icon';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Only the cell's id can be replaced by the caller. The other three are the same in both cells, so
 * a test has to look inside one cell to tell them apart.
 */
export const LocationPickerTestIds = {
  cell: 'locationPicker',
  button: 'locationPickerButton',
  branchIcon: 'locationPickerBranchIcon',
  chevron: 'locationPickerChevron',
} as const;

interface RNRLocationPickerProps {
  title: string;
  /**
   * Isn't told which branch was pressed, so a caller that needs to know passes a different handler
   * to each cell.
   */
  onPressLocationOrDate: () => void;
  /**
   * Also draws the line that sets this cell off from what stands above it.
   */
  isReturnLocation?: boolean;
  testID?: string;
}

/** A branch of the booking, which leads to where another one is chosen. */
export function RNRLocationPicker({
  title,
  onPressLocationOrDate,
  isReturnLocation = false,
  testID = LocationPickerTestIds.cell,
}: RNRLocationPickerProps) {
  const { locationDetails, returnLocationDetails } = useAppSelector(selectReservationSession);
  // May be undefined, which leaves the name empty instead of failing.
  const branch = isReturnLocation ? returnLocationDetails : locationDetails;
  // Only the first indicator counts, and a missing or empty list gives undefined. When no icon
  // comes back, the name starts at the left edge.
  const icon = getLocationIcon({
    indicator: branch?.indicators?.[0]?.code,
    locationDetailsType: branch?.location_type,
  });
  return (
    <View style={[styles.cell, isReturnLocation && styles.lined]} testID={testID}>
      <Text variant="allCaps">{title}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Press to edit the pick up location, ${branch?.name ?? ''}`}
        onPress={onPressLocationOrDate}
        style={styles.row}
        testID={LocationPickerTestIds.button}
      >
        {icon && (
          <Icon
            name={icon}
            size={IconSize.large}
            color={Colors.primary1}
            testID={LocationPickerTestIds.branchIcon}
          />
        )}
        <Text variant="headingLg" color={Colors.primary1} flexStyle={styles.name}>
          {branch?.name}
        </Text>
        <Icon
          name="chevronRight"
          size={IconSize.small}
          color={Colors.primary1}
          testID={LocationPickerTestIds.chevron}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The name takes the free width, so a long one wraps and the chevron stays at the right.
 */
const styles = StyleSheet.create({
  cell: { paddingTop: Padding.xxSmall, paddingHorizontal: Padding.xxSmall },
  lined: { borderTopWidth: Strokes.hairline, borderTopColor: Colors.secondary4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: Sizes.xxLarge,
    paddingBottom: Padding.nano,
  },
  name: { flex: 1 },
});
