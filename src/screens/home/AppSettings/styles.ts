/*
 * Styles the settings list, the band between its groups and the version text.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Strokes } from '@/design-system/theme';

export const testIds = { appSettingsVersionText: 'appSettingsVersionText' } as const;

/**
 * `space-between` puts spare height between the list and the version, which moves the version to
 * the bottom.
 */
export const styles = StyleSheet.create({
  content: { justifyContent: 'space-between' },
  row: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  band: {
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary3,
  },
  version: { padding: Padding.small },
});
