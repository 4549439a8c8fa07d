/*
 * Draws a full-width row with a title and a chevron that passes its press to the caller, in one
 * fixed look wherever it is used.
 */
import { StyleSheet } from 'react-native';

import { PressableCardWithRightIcon } from '@/design-system';
import { Colors, IconSize, Padding, Strokes } from '@/design-system/theme';

interface LinkRowProps {
  title: string;
  onPress: () => void;
  testID?: string;
}

/** Leads to more about the programme. */
export const LinkRow = ({ title, onPress, testID }: LinkRowProps) => (
  <PressableCardWithRightIcon
    title={title}
    titleTextVariant="bodyLgBold"
    titleTextColor={Colors.primary1}
    iconProps={{ name: 'chevronRight', size: IconSize.large, color: Colors.primary1 }}
    onCardPress={onPress}
    containerStyle={styles.row}
    testID={testID}
  />
);

/**
 * Borders have a width only at the top and bottom, so the colour shows there as two lines and the
 * sides stay open.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: Padding.small,
    borderTopWidth: Strokes.thick,
    borderBottomWidth: Strokes.thick,
    borderColor: Colors.secondary4,
  },
});
