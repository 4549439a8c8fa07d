import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes, textStyles } from '../../theme';

const slot = {
  alignSelf: 'stretch',
  alignItems: 'center',
  justifyContent: 'center',
  marginLeft: Padding.nano,
  zIndex: 10,
} as const;

export const textInputStyles = StyleSheet.create({
  container: { width: '100%' },
  labelRow: { columnGap: Spacing.nano, marginBottom: Spacing.nano },
  /** Puts the helper label below a long label, which would break within its words else. */
  wrapping: { flexWrap: 'wrap' },
  // A long label wraps beside the helper label, and within a word if need be.
  label: { flexShrink: 1, minWidth: 0 },
  helperTitle: { marginBottom: Spacing.xxxSmall },

  fieldRow: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    backgroundColor: Colors.primaryWhite,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary6,
  },
  focused: { borderColor: Colors.primaryBlack },
  error: { borderColor: Colors.utilityError },
  leftSlot: slot,
  rightSlot: { ...slot, right: Padding.nano },

  field: { flex: 1, backgroundColor: Colors.transparent },
  // The row around the field draws the border.
  outline: { borderWidth: 0 },
  content: { paddingHorizontal: Padding.nano, fontFamily: textStyles.body.fontFamily },

  errorRow: { marginTop: Spacing.nano },
  errorMessage: { flexShrink: 1, marginLeft: Spacing.quark },
  helperMessage: { marginTop: Spacing.nano },
  helperMessageBelowError: { marginTop: Spacing.quark },
});
