/*
 * Puts an icon to the left of a column of texts, in a box with a coloured top border and a shadow.
 * The texts come from the caller as children, so the component knows nothing of their wording.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/design-system';
import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';

export const DisclaimerMessageTestIDs = {
  container: 'DisclaimerMessageContainer',
  icon: 'DisclaimerMessageIcon',
} as const;

interface DisclaimerMessageProps {
  /** Texts, one below the other. */
  children: ReactNode;
  /**
   * Comes after the box's own style, so equal keys win over it and new ones, such as a
   * `marginTop`, are added.
   */
  style?: StyleProp<ViewStyle>;
  /** "DisclaimerMessageContainer" when absent. */
  testId?: string;
}

/** A notice beside an icon. */
export const DisclaimerMessage = ({
  children,
  style,
  testId = DisclaimerMessageTestIDs.container,
}: DisclaimerMessageProps) => (
  <View style={[styles.notice, style]} testID={testId}>
    <Icon
      name="disclaimerInfo"
      size={IconSize.large}
      color={Colors.secondary1}
      testID={DisclaimerMessageTestIDs.icon}
    />
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * `flex: 1` gives the texts the width that the icon leaves, so long lines wrap inside the box.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: Spacing.xxxSmall,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.thick,
    borderTopColor: Colors.secondary1,
    backgroundColor: Colors.secondary2,
    boxShadow: `0 1px 3px ${Colors.primaryBlackTransparent}`,
  },
  content: { flex: 1, gap: Spacing.quark },
});
