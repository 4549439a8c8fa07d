import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  policy: { alignSelf: 'flex-start' },
  scan: { justifyContent: 'flex-start' },
});
