import { StyleSheet } from 'react-native';

import { Colors } from '../../theme';

export const loadingModalStyles = StyleSheet.create({
  loader: { backgroundColor: Colors.transparent },
});
