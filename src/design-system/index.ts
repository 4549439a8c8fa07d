// What screens take from the design system. Its components take each other from their own folders.
export * from './icons';

export { BulletText, BulletTextIDs, bulletTextStyles } from './components/bullet-text';
export { Button, ButtonInRow, TextButton, TextButtonWithIcon } from './components/button';
export { Checkbox, checkboxStyles, CheckboxTestID } from './components/checkbox';
export { CheckedInBadge } from './components/checked-in-badge';
export { Dropdown } from './components/dropdown';
export { DropdownInput } from './components/dropdown-input';
export { DummyScreen } from './components/dummy-screen';
export { FooterButton, FooterButtonTestIds } from './components/footer-button';
export {
  Header,
  headerStyles,
  HeaderTestID,
  iconColor,
  LeftIconTestID,
  RightIconTestID,
  TitleTestID,
} from './components/header';
export { IconButton, iconButtonHitSlop, IconButtonTestID } from './components/icon-button';
export {
  InfoLeftRowTestID,
  InfoRightRowTestID,
  InfoRow,
  infoRowStyles,
  InfoRowTestID,
} from './components/info-row';
export { Loader, LoadingContainer, ModalLoader } from './components/loader';
export {
  DescriptionTestID,
  MenuItem,
  MenuItemInnerTextTestID,
  menuItemStyles,
  MenuItemTestID,
  textVariants,
} from './components/menu-item';
export { Modal, ModalControl, modalFooterComponents, modalHeaderComponents } from './components/modal';
export { PasswordInput } from './components/password-input';
export { PhoneInput } from './components/phone-input';
export {
  pressableCardStyles,
  PressableCardWithRightIcon,
  PressableCardWithRightIconTestID,
  PressableCardWithRightIconTitleID,
} from './components/pressable-card';
export { PullUpDrawer } from './components/pull-up-drawer';
export { Screen } from './components/screen';
export { Separator } from './components/separator';
export { FirstLine, Text } from './components/text';
export { TextInput, TextInputTestIds } from './components/text-input';
export type { ToastTexts } from './components/toast';
export { Toggle, ToggleTestIds } from './components/toggle';
export { TopSafeAreaView } from './components/top-safe-area-view';

export type { WheelOption } from './components/dropdown';
export type { IconButtonProps } from './components/icon-button';
export type { PullUpDrawerHandle } from './components/pull-up-drawer';
export type { TextProps } from './components/text';
export type { TextInputHandle, TextInputProps } from './components/text-input';
