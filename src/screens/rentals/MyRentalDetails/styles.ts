/*
 * Centres the content while the rental details load, and draws the thick dividing line.
 */
import { StyleSheet } from 'react-native';

import { Colors, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center' },
  divider: { height: Strokes.heavy, backgroundColor: Colors.secondary4 },
});
