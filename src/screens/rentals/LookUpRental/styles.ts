/*
 * Layout for the page that asks which rental to look up. The chevron box is a square of
 * IconSize.xLarge that centres its icon both ways, and the divider spans its parent's full width.
 */
import { StyleSheet } from 'react-native';

import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  question: {
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Padding.large,
    paddingHorizontal: Padding.xxSmall,
  },
  divider: { width: '100%', height: Strokes.hairline, backgroundColor: Colors.primaryBlack },
  choose: { marginTop: Spacing.large, marginBottom: Spacing.xxxSmall, paddingHorizontal: Padding.xxSmall },
  chevron: {
    width: IconSize.xLarge,
    height: IconSize.xLarge,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary1,
  },
});
