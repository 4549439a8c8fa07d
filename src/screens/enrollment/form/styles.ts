/*
 * Holds the test ids and the styles that the parts of the enrolment form share, with spacing and
 * colours taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const testIds = {
  step1: 'EnrollmentFormStep1',
  step2: 'EnrollmentFormStep2',
  step3: 'EnrollmentFormStep3',
} as const;
export const EnrollmentRequiredTextTestID = 'EnrollmentRequiredText';
export const EnrollmentSectionHeaderTestID = 'EnrollmentSectionHeader';
export const StepsSectionID = 'StepsSection';

/**
 * In `required` the bottom padding of 0 wins over the general padding. `divider` stands apart from
 * `steps` so that StepsSection can leave the line out.
 */
export const styles = StyleSheet.create({
  fields: { gap: Spacing.small, padding: Padding.xxSmall },
  required: { padding: Padding.xxSmall, paddingBottom: 0 },
  sectionHeader: {
    marginTop: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.secondary3,
  },
  steps: { gap: Spacing.nano, padding: Padding.xxSmall },
  divider: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.secondary5 },
});
