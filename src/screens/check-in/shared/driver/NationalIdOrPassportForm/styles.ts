/*
 * Holds the background of the read-only ID type input.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/design-system/theme';

export const styles = StyleSheet.create({
  readOnly: { backgroundColor: Colors.secondary3 },
});
