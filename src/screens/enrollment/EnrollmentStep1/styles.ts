/*
 * Aligns the policy link and the scan button to the start.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  policy: { alignSelf: 'flex-start' },
  policyText: { textAlign: 'left' },
  scan: { justifyContent: 'flex-start' },
});
