/*
 * Holds the test ids and the layout of the vehicle filter.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const VehicleClassFilterTestID = 'VehicleClassFilter';
export const SelectVehicleTextTestID = 'SelectVehicleClassText';
export const ApplyFilterButtonTestID = 'ApplyFilterButton';

const line = { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 };

/**
 * Two options of 46% fit in a row, and the remaining 8% becomes the gap between them; a third one
 * wraps to the next row.
 */
export const styles = StyleSheet.create({
  instructions: { ...line, padding: Padding.xxSmall },
  section: { ...line, gap: Spacing.xxSmall, padding: Padding.xxSmall },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Spacing.small },
  option: { width: '46%' },
});
