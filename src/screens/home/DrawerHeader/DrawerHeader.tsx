/*
 * Draws the band with the menu button on the left, the page's title and one control on the right.
 * The hook supplies the padding, the bars' animated styles and the press handlers, while this
 * component decides which control stands on the right and how the title is laid out. That control
 * is sign-out on the profile page, nothing on the routes that the hook excludes, and otherwise the
 * phone button, which opens the support modal.
 */
import { TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { IconButton, ModalControl, Text } from '@/design-system';
import { LARGEST_IN_ROW, PageTitle } from '@/design-system/components/header';
import { LayoutHeader } from '@/design-system/components/modal';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import {
  AnimatedBottomViewTestID,
  AnimatedMiddleViewTestID,
  AnimatedTopViewTestID,
  drawerHeaderStyles as styles,
  DrawerHeaderTestID,
  LeftIconTestID,
  PhoneIconTestID,
  RightIconID,
  SignOutBtnTestID,
} from './styles';
import { useDrawerHeader } from './useDrawerHeader';

interface DrawerHeaderProps {
  /**
   * Called by the hook's own handler after analytics, not handed to the button directly.
   */
  toggleDrawer: () => void;
  /** The title; the dashboard has none. */
  screenName?: string;
  /** Whether this is the page that the menu shows. Some are drawn before anybody opens them. */
  isOpen: boolean;
}

/** Stands above every screen of the menu. */
export function DrawerHeader({ toggleDrawer, screenName, isOpen }: DrawerHeaderProps) {
  // The hook reads the drawer's progress and status, so this header has to be drawn inside a
  // drawer navigator.
  const header = useDrawerHeader(toggleDrawer);
  const { isTextLarge } = useTextSize();
  // The page is recognised by its translated title, so the caller must pass the text of this very
  // key; another wording would bring back the phone button. Two layouts hang on it as well. With
  // large text the title shares the row with the sign-out text and takes the width left over, and
  // otherwise it is centred in the window. Its growth is capped at LARGEST_IN_ROW whenever
  // sign-out stands beside it.
  const hasSignOut = screenName === tx('profile_navigation_title');
  return (
    <LayoutHeader style={[styles.band, { paddingTop: header.paddingTop }]} testID={DrawerHeaderTestID}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="{Drawer menu button}"
        accessibilityHint={
          header.isDrawerClosed ? '{click to open the drawer menu}' : '{click to close the drawer menu}'
        }
        onPress={header.onPressToggleDrawer}
        style={styles.left}
        testID={LeftIconTestID}
      >
        <View style={styles.menuIcon}>
          <Animated.View style={[styles.bar, header.animatedTop]} testID={AnimatedTopViewTestID} />
          <Animated.View style={[styles.bar, header.animatedMiddle]} testID={AnimatedMiddleViewTestID} />
          <Animated.View style={[styles.bar, header.animatedBottom]} testID={AnimatedBottomViewTestID} />
        </View>
      </TouchableOpacity>
      <View style={styles.besideMenu}>
        {!!screenName && (
          <View style={isTextLarge && hasSignOut ? styles.titleInRow : styles.title}>
            <PageTitle
              isOpen={isOpen}
              maxLines={1}
              maxFontSizeMultiplier={hasSignOut ? LARGEST_IN_ROW : undefined}
              // Rather a smaller title than half of one.
              adjustsFontSizeToFit
              minimumFontScale={0.5}
            >
              {screenName}
            </PageTitle>
          </View>
        )}
        {header.shouldShowRightIcon && (
          <View testID={RightIconID}>
            {hasSignOut ? (
              <SignOut onPress={header.onPressSignOut} />
            ) : (
              <ModalControl id={ModalIds.callSupport} testID={PhoneIconTestID}>
                <IconButton
                  name="phone1"
                  size={IconSize.large}
                  color={Colors.primaryWhite}
                  viewStyle={styles.rightButton}
                  buttonAccessibilityLabel="{Phone icon}"
                  buttonAccessibilityHint="{Opens call customer support modal}"
                />
              </ModalControl>
            )}
          </View>
        )}
      </View>
    </LayoutHeader>
  );
}

/**
 * A text in place of an icon, which therefore grows with the user's font size. It has the same cap
 * as the title beside it, so that neither pushes the other out of the row.
 */
function SignOut({ onPress }: { onPress: () => void }) {
  // Looked up once, so what a screen reader says and what is shown stay the same text.
  const label = tx('signout_bar_button_title');
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.rightButton}
      testID={SignOutBtnTestID}
    >
      <Text variant="bodySmBold" color={Colors.primaryWhite} maxFontSizeMultiplier={LARGEST_IN_ROW}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}
