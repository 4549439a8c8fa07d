/*
 * Holds the test ids and styles of the rental terms page: the loader is centred in the free space,
 * and the text takes the height that the language band leaves.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const VehicleRentalTermsTestIds = {
  loader: 'vehicleRentalTermsLoader',
  language: 'vehicleRentalTermsLanguage',
  text: 'vehicleRentalTermsText',
} as const;

export const style = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The text has a narrow margin of its own.
  text: { flex: 1, paddingHorizontal: Padding.xxxSmall },
  band: { gap: Spacing.nano, padding: Padding.xxSmall, backgroundColor: Colors.secondary3 },
});
