/*
 * Holds the test ids and the spacing of the driver's licence page, where a hairline sets the scan
 * row off and a gap keeps the fields apart.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const EditDLFormTestIDs = { submitButton: 'editDriversLicenseFormSubmitButton' } as const;

export const testIds = { editDriversLicenseFormContainer: 'editDriversLicenseFormContainer' } as const;

export const styles = StyleSheet.create({
  scan: {
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
  },
  fields: { gap: Spacing.xSmall, padding: Padding.xxSmall, paddingBottom: Padding.small },
});
