/*
 * Draws an icon button with set defaults. The caller's props are spread last, so a given `size`
 * replaces the small one, while the `Pick` keeps the icon, its colour and its box out of the
 * caller's reach.
 */
import { StyleSheet } from 'react-native';

import { IconButton, type IconButtonProps } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';

/** Empties the field in which it stands, as its `rightIcon`. */
export const ClearButton = (button: Pick<IconButtonProps, 'onPress' | 'size' | 'testID'>) => (
  <IconButton
    name="x2"
    color={Colors.secondary6}
    buttonAccessibilityLabel="{clear}"
    viewStyle={styles.box}
    size={IconSize.small}
    {...button}
  />
);

const styles = StyleSheet.create({
  box: { width: Spacing.large, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
