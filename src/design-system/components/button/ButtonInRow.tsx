import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from './Button';

/** Shares a row evenly with its neighbours. All are as high as the one with the most lines. */
export const ButtonInRow = (
  props: Omit<ButtonProps, 'containerStyle' | 'touchableContainerStyle' | 'width'>,
) => <Button {...props} width="100%" containerStyle={styles.share} touchableContainerStyle={styles.height} />;

const styles = StyleSheet.create({
  share: { flex: 1, width: undefined },
  height: { flexGrow: 1 },
});
