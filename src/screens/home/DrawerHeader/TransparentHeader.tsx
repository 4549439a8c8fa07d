/*
 * Lays a see-through band at the top of the open menu, with one invisible button on the left and
 * one on the right. The left one closes the drawer; the right one asks for sign-out on the profile
 * page and opens the support modal on other pages. The handlers come from the menu's content, so
 * presses here do not run those of the header.
 */
import { TouchableOpacity, View } from 'react-native';

import { ModalControl, Text } from '@/design-system';
import { useReaderFocus } from '@/design-system/components/modal';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import {
  transparentHeaderStyles as styles,
  TransparentHeaderTestID,
  TransparentLeftButtonTestID,
  TransparentRightButtonTestID,
} from './styles';

interface TransparentHeaderProps {
  /** The menu shows. */
  isOpen: boolean;
  closeDrawer: () => void;
  /** That of the header, so that both bands are equally high. */
  paddingTop: number;
  /**
   * Decides the right button by route name, whereas the header goes by the translated title. Both
   * must point to the same page, or the press would do something other than what the user sees.
   */
  focusedRouteName: string;
  onPressSignOut: () => void;
}

/** The open menu lets the header shine through at its top. Invisible buttons lie on the header's and act for them. */
export function TransparentHeader({
  isOpen,
  closeDrawer,
  paddingTop,
  focusedRouteName,
  onPressSignOut,
}: TransparentHeaderProps) {
  // The ref's hook is called within the JSX. That keeps to the rules of hooks because this button
  // is drawn on every pass; putting it behind a condition would change the order of hooks.
  return (
    <View style={[styles.band, { paddingTop }]} testID={TransparentHeaderTestID}>
      <TouchableOpacity
        ref={useReaderFocus(isOpen)}
        accessibilityRole="button"
        accessibilityLabel="{Drawer Menu Icon}"
        accessibilityHint="{Click to close the drawer menu}"
        onPress={closeDrawer}
        style={styles.left}
        testID={TransparentLeftButtonTestID}
      >
        <View style={styles.icon} />
      </TouchableOpacity>
      {focusedRouteName === RouteConstants.profileScreen ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tx('signout_bar_button_title')}
          onPress={onPressSignOut}
          style={styles.right}
        >
          <Text variant="bodySmBold" color="transparent">
            {tx('signout_bar_button_title')}
          </Text>
        </TouchableOpacity>
      ) : (
        <ModalControl id={ModalIds.callSupport} testID={TransparentRightButtonTestID}>
          <SupportButton />
        </ModalControl>
      )}
    </View>
  );
}

/** Gets its press from the control around it. */
function SupportButton({ onPress, testID }: { onPress?: () => void; testID?: string }) {
  // The transparent icon box gives the button its size, since nothing visible fills it.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="{Phone Icon}"
      accessibilityHint="{Opens call customer support modal}"
      onPress={onPress}
      style={styles.right}
      testID={testID}
    >
      <View style={styles.icon} />
    </TouchableOpacity>
  );
}
