/*
 * Holds the test IDs of the class list and its one style, the footnote's padding.
 */
import { StyleSheet } from 'react-native';

import { Padding } from '@/design-system/theme';

export const VehicleClassScreenTestIDs = {
  container: 'vehicleClassScreen',
  currencyConversionLink: 'vehicleClassCurrencyConversionLink',
} as const;

export const styles = StyleSheet.create({
  footnote: { padding: Padding.xxSmall },
});
