/*
 * Holds what the page, its dialogs and its hooks share: test id stems, the analytics context that
 * names the page, and the styles.
 */
import { StyleSheet } from 'react-native';

import { AnalyticsState, BaseContext } from '@/analytics';
import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * Stems only: usePrivacyOptions adds the row, and the page adds the part, as in
 * "PrivacyOptionsButton-clearAnalyticsAndUsageData-label".
 */
export const testIds = {
  HeaderTestID: 'PrivacyOptionsHeader',
  ToggleTestID: 'PrivacyOptionsToggle',
  ButtonTestID: 'PrivacyOptionsButton',
} as const;

/** What the actions tell that name their page. */
export const privacyPage = { [BaseContext.screenName]: AnalyticsState.privacyOptions };

/**
 * In a row, title takes the free width and so pushes the switch to the far end, while label merely
 * shrinks when its text is too long.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: Sizes.xxxLarge,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  menuRow: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  /** Large enough for a thumb, without moving the icon. */
  help: { padding: Padding.quark, margin: -Padding.quark },
  title: { flex: 1 },
  label: { flexShrink: 1 },
  labelText: { textAlign: 'left' },
  link: { marginBottom: Spacing.small },
});
