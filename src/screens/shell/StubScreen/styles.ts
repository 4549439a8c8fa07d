import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xxxSmall,
    padding: Padding.xxSmall,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    borderRadius: 44,
    backgroundColor: Colors.secondary3,
  },
});
