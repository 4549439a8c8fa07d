import { StyleSheet } from 'react-native';

import { Padding } from '../../theme';

export const ButtonIDs = {
  Container: 'ButtonContainer',
  Button: 'Button',
  LeftIcon: 'ButtonLeftIcon',
  RightIcon: 'ButtonRightIcon',
  Loading: 'ButtonLoading',
} as const;

export const TextButtonTestIds = {
  TextButton: 'TextButton_container',
  TextButtonWithIcon: 'TextButtonWithIcon_container',
  TextButtonLeftIcon: 'TextButtonLeftIcon',
  TextButtonRightIcon: 'TextButtonRightIcon',
} as const;

/** The sheet of the text buttons. */
export const styles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  innerContainer: { minWidth: 0 },
  noLabelMargin: { marginVertical: 0, marginHorizontal: 0 },
  touchableStyle: { paddingLeft: Padding.xxSmall, paddingRight: Padding.xxSmall },
});
