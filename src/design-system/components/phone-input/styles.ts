import { StyleSheet } from 'react-native';

import { IconSize, Spacing } from '../../theme';

export const phoneInputStyles = StyleSheet.create({
  country: { flex: 1, justifyContent: 'center' },
  flagButton: {
    // As high as the field, to be pressed with ease.
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.quark,
    marginRight: Spacing.xxSmall,
  },
  flag: { width: IconSize.xLarge, height: IconSize.medium },
});
