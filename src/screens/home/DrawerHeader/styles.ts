import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const DrawerHeaderTestID = 'DrawerHeader';
export const LeftIconTestID = 'DrawerHeaderLeftIcon';
export const AnimatedTopViewTestID = 'AnimatedTopView';
export const AnimatedMiddleViewTestID = 'AnimatedMiddleView';
export const AnimatedBottomViewTestID = 'AnimatedBottomView';
export const RightIconID = 'DrawerHeaderRightIcon';
export const PhoneIconTestID = 'DrawerHeaderPhoneIcon';
export const SignOutBtnTestID = 'DrawerHeaderSignOut';
export const TransparentHeaderTestID = 'TransparentHeader';
export const TransparentLeftButtonTestID = 'TransparentLeftButton';
export const TransparentRightButtonTestID = 'TransparentRightButton';

const ICON = Spacing.small;
const EDGE = Padding.xxSmall;
/** Room around a control's icon that takes presses too. */
const REACH = Spacing.xxxSmall;
/** What a title in the middle leaves free at both ends. */
const SIDE = 64;
const corner = { position: 'absolute', bottom: EDGE - REACH } as const;

export const drawerHeaderStyles = StyleSheet.create({
  band: { padding: EDGE, backgroundColor: Colors.primary1 },
  left: { ...corner, left: EDGE - REACH, padding: REACH },
  besideMenu: {
    ...corner,
    left: SIDE,
    right: EDGE - REACH,
    height: ICON + 2 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  rightButton: { minHeight: ICON + 2 * REACH, padding: REACH, justifyContent: 'center' },
  /** In the middle of the window. */
  title: { position: 'absolute', left: 0, right: SIDE - (EDGE - REACH) },
  /** A large one would run into a text beside it there. */
  titleInRow: { flex: 1 },
  menuIcon: { width: ICON, height: ICON },
  bar: {
    width: ICON,
    marginTop: 5,
    borderWidth: 1,
    borderColor: Colors.primaryWhite,
    transformOrigin: 'left',
  },
});

/** Its buttons stand where those of the header do. */
export const transparentHeaderStyles = StyleSheet.create({
  band: { padding: EDGE },
  left: drawerHeaderStyles.left,
  right: { ...corner, right: EDGE - REACH, ...drawerHeaderStyles.rightButton },
  icon: { width: ICON, height: ICON },
});
