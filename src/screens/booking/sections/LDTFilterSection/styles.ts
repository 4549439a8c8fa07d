import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const LDTFilterSectionTestIds = {
  vehClassCtaNavIconId: 'vehClassCtaNavIconId',
  vehClassCtaInfoIconId: 'vehClassCtaInfoIconId',
} as const;

export const LDTVehicleFilterTestIds = {
  /** The text, which leads to the filter. */
  ldtVehicleClearButtonTestId: 'ldtVehicleClearButtonTestId',
  ldVehicleClearIconButtonTestId: 'ldVehicleClearIconButtonTestId',
} as const;

export const styles = StyleSheet.create({
  button: { backgroundColor: Colors.primaryWhite },
  block: {
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
  box: { flexDirection: 'row', borderWidth: Strokes.hairline, borderColor: Colors.secondary6 },
  chosen: {
    flex: 1,
    justifyContent: 'center',
    minHeight: Sizes.xxLarge,
    paddingHorizontal: Padding.xxxSmall,
    paddingVertical: Padding.nano,
  },
  clear: { justifyContent: 'center', paddingHorizontal: Padding.xxSmall },
});
