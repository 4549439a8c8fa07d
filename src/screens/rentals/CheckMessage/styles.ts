/*
 * Holds the styles of the message page, built from theme tokens.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * The entries sent and link share a minimum height, which keeps the box from shrinking when one
 * replaces the other. limitReached overrides the border colour of box, so it has to follow box in
 * the style array.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.medium, paddingVertical: Padding.large, paddingHorizontal: Padding.xxSmall },
  message: { alignItems: 'center', gap: Spacing.nano },
  box: {
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.medium,
  },
  limitReached: { borderColor: Colors.utilityError, backgroundColor: Colors.utilityErrorWithTransparency },
  sent: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano, minHeight: Spacing.xLarge },
  link: { minHeight: Spacing.xLarge, justifyContent: 'center' },
  linkText: { textAlign: 'center' },
});
