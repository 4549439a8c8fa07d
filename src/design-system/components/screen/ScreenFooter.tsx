import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { tapsOnList } from '@/platform/taps';

import { Padding, Spacing } from '../../theme';

/** Buttons at the lower edge of the phone. They scroll where large text makes them higher than the page can spare. */
export function ScreenFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      {...tapsOnList}
      keyboardShouldPersistTaps="handled"
      style={styles.footer}
      contentContainerStyle={[styles.buttons, { paddingBottom: bottom + Padding.xxSmall }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  footer: { flexGrow: 0, flexShrink: 1 },
  buttons: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall, paddingTop: Padding.xxSmall },
});
