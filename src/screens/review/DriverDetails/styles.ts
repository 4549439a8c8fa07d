import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const promotionalUpdatesTestIds = {
  checkbox: 'promotionalUpdatesCheckbox',
  privacyPolicy: 'promotionalUpdatesPrivacyPolicy',
} as const;

const line = { borderColor: Colors.secondary4 };

export const bannerStyle = StyleSheet.create({
  banner: {
    ...line,
    width: '100%',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  /** In the shape of the picture. */
  logo: { width: 96, height: 18 },
  divider: { ...line, alignSelf: 'stretch', borderLeftWidth: Strokes.hairline },
  text: { flex: 1 },
});

export const styles = StyleSheet.create({
  options: { gap: Spacing.xxxSmall, padding: Padding.xxSmall },
});
