import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '../../theme';

export const styles = StyleSheet.create({
  /** The backdrop. Containers that are not as high as the screen stand in its middle too. */
  bodyContainer: {
    zIndex: 999,
    justifyContent: 'center',
    backgroundColor: Colors.primaryBlackTransparent,
  },
  card: {
    backgroundColor: Colors.primaryWhite,
    paddingHorizontal: Padding.xxSmall,
    paddingTop: Padding.large,
    paddingBottom: Padding.small,
    justifyContent: 'center',
  },
  /** Its scroll bar stands in the padding of the card, so that fields and texts are as wide as the buttons below. */
  bodyScrollView: { marginBottom: Spacing.nano, marginRight: -Padding.nano, paddingRight: Padding.nano },
  // Static, so that the icon floats at the top of the whole header, also when it follows the title. The browser stacks
  // it all the same: without the index the title would lie over the icon and take its presses.
  closeContainer: { position: 'static', zIndex: 1 },
  button: { marginBottom: Spacing.xxSmall },
  closeIcon: { position: 'absolute', top: 0, right: 0, padding: Padding.quark, zIndex: 1 },
  icon: { marginBottom: 44 },
  titleWithIcon: { marginBottom: Spacing.xSmall, marginRight: Spacing.sMedium },
  titleWithoutIcon: { marginBottom: Spacing.small, marginRight: Spacing.quark },
  checkbox: { marginTop: Spacing.nano, marginBottom: Spacing.xxSmall },
  descriptionContainer: { marginBottom: Spacing.small },
  descriptionContainerIcon: { flexDirection: 'row', alignItems: 'center' },
  description: { flex: 1, marginLeft: Padding.nano, paddingHorizontal: Padding.nano },
  webViewContainer: { marginBottom: Spacing.small },
});
