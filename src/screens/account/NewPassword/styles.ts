import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  /** Of a screen with a new password. */
  form: { gap: Spacing.small, padding: Padding.xxSmall, paddingVertical: Padding.small },
  password: { gap: Spacing.xxSmall },
  rulesTitle: { marginBottom: Spacing.nano },
});
