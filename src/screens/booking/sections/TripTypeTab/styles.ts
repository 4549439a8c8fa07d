/*
 * Styles for a row of two tabs that share the width equally. The shadow is a view without content
 * whose borders draw a wedge: a coloured bottom border meets a transparent side border, so the
 * colour ends in a slope. With leftShadow it is tallest at the left edge and falls towards the
 * right; rightShadow mirrors that.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: Sizes.xxLarge,
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.quark,
  },
  selected: {
    borderTopWidth: Strokes.thick,
    borderTopColor: Colors.primary1,
    // Keeps the title on the line of the other one.
    paddingBottom: Padding.nano,
  },
  unselected: {
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
    backgroundColor: Colors.secondary3,
  },
  shadow: {
    position: 'absolute',
    bottom: 0,
    borderBottomWidth: Sizes.largeMedium,
    borderBottomColor: Colors.secondary4,
  },
  leftShadow: { left: 0, borderRightWidth: Sizes.small, borderRightColor: Colors.transparent },
  rightShadow: { right: 0, borderLeftWidth: Sizes.small, borderLeftColor: Colors.transparent },
});
