/*
 * Draws a titled block: a coloured band with the title, announced as a header, and the children
 * right below it. The band can end in an underlined link, whose translated label serves both as
 * its text and as its accessibility label. No state is kept here; the text size only decides
 * whether the band may wrap.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { tx } from '@/localization';

import { Colors, Padding, Spacing, useTextSize } from '../../theme';
import { Text } from '../text';

interface ReservationSectionProps {
  title: string;
  children?: ReactNode;
  /** Shows a link "Edit", which runs `onPress`. */
  editable?: boolean;
  /**
   * Reached through the link alone, so it has no effect while `editable` is false, which is the
   * default.
   */
  onPress?: () => void;
  editBtnTestId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the band's styles, so it wins over them, also over the wrapping that large text
   * switches on.
   */
  headerContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Sits on the outermost view, so the height it reports covers band and children together.
   */
  handleLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

export function ReservationSection({
  title,
  children,
  editable = false,
  onPress,
  editBtnTestId,
  containerStyle,
  headerContainerStyle,
  handleLayout,
  testID,
}: ReservationSectionProps) {
  const { isTextLarge } = useTextSize();
  const editLabel = tx('profile_edit_action_title');
  return (
    <View onLayout={handleLayout} style={containerStyle} testID={testID}>
      <View style={[styles.band, isTextLarge && styles.wrapping, headerContainerStyle]}>
        <Text accessibilityRole="header" variant="allCaps" flexStyle={styles.title}>
          {title}
        </Text>
        {editable && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={editLabel}
            hitSlop={editHitSlop}
            onPress={onPress}
            testID={editBtnTestId}
          >
            <Text variant="bodySmLink" color={Colors.primary1} textDecorationLine="underline">
              {editLabel}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      {children}
    </View>
  );
}

/** Brings the line of text to a target of 48. */
const editHitSlop = { top: 16, bottom: 16, left: 16, right: 16 };

const styles = StyleSheet.create({
  /** A long title has the row to itself. */
  wrapping: { flexWrap: 'wrap' },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    paddingVertical: Padding.nano,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.secondary4,
  },
  // A long title wraps before the link, within a word if it must.
  title: { flexShrink: 1, minWidth: 0 },
});
