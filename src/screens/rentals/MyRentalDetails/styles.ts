import { StyleSheet } from 'react-native';

import { Colors, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  divider: { height: Strokes.heavy, backgroundColor: Colors.secondary4 },
});
