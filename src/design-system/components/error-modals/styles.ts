import { StyleSheet } from 'react-native';

export const errorModalStyles = StyleSheet.create({
  /** Leaves a strip of the screen free above and below the modal. */
  heightCap: { maxHeight: '90%' },
});
