import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Strokes } from '../../theme';

export const dropdownInputStyles = StyleSheet.create({
  // Over the right end of the field's row and its border; the slot it stands in is moved inwards.
  expandButton: {
    flex: 1,
    marginVertical: -Strokes.hairline,
    marginRight: -(Padding.nano + Strokes.hairline),
    padding: Padding.xxxSmall,
    backgroundColor: Colors.primaryWhite,
    borderWidth: Strokes.hairline,
    borderColor: Colors.primary1,
  },
  expandLabel: { marginLeft: Padding.nano },

  // Hangs from the field.
  list: {
    maxHeight: Sizes.large * 10,
    borderWidth: Strokes.hairline,
    borderTopWidth: 0,
    borderColor: Colors.primaryBlack,
  },
  item: { minHeight: Sizes.xxLarge, justifyContent: 'center', padding: Padding.nano },
  selectedItem: { backgroundColor: Colors.primary1 },
});
