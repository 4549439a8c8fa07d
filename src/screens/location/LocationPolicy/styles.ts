import { StyleSheet } from 'react-native';

import { Colors, Padding, Strokes } from '@/design-system/theme';

export const LocationPolicyTestIds = { item: 'locationPolicyItem' } as const;

export const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
});
