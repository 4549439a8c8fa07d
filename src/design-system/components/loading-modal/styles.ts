/*
 * Styles of the loading modal: a see-through card and a white box for the late message.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding } from '../../theme';

export const loadingModalStyles = StyleSheet.create({
  loader: { backgroundColor: Colors.transparent },
  longWait: { marginTop: Padding.xxSmall, padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
});
