/*
 * Padding and background for the consent block of the last step.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding } from '@/design-system/theme';

export const styles = StyleSheet.create({
  consent: { padding: Padding.xxSmall, backgroundColor: Colors.secondary3 },
});
