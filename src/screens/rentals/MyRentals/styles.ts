/*
 * Styles for the rentals lists and the loader's test id; container grows, so that a short list
 * still fills the height.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Strokes } from '@/design-system/theme';

export const LoaderTestID = 'loader';

export const styles = StyleSheet.create({
  container: { flexGrow: 1 },
  pastTripTab: { borderBottomWidth: Strokes.thin, borderColor: Colors.secondary5 },
  loader: { alignItems: 'center', paddingVertical: Padding.large },
  footer: { paddingHorizontal: Padding.xxSmall, paddingTop: Padding.small },
});
