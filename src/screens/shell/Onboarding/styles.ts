import { StyleSheet } from 'react-native';

import { Padding, Sizes, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  logo: {
    width: '45%',
    height: Sizes.largeMedium,
    alignSelf: 'center',
    marginTop: Spacing.sMedium,
    marginBottom: Spacing.large,
  },
  scene: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    paddingHorizontal: Padding.small,
  },
  // Takes what is left, so that the buttons stay in sight on a small phone.
  picture: { flexGrow: 1, width: '100%', height: 100, maxHeight: 280 },
  buttons: { flexDirection: 'row', gap: Spacing.xxSmall },
});
