import { StyleSheet } from 'react-native';

import { Spacing } from '../theme';

/** The column that every field of a form stands in. */
export const fieldStyles = StyleSheet.create({
  container: { width: '100%', gap: Spacing.nano },
});
