import { StyleSheet } from 'react-native';

import { Colors, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  container: { gap: Spacing.xxSmall },
  divider: { height: Strokes.hairline, marginVertical: Spacing.nano, backgroundColor: Colors.secondary5 },
  readOnly: { backgroundColor: Colors.secondary3 },
});
