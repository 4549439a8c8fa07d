/*
 * Lists the legal documents as menu rows; useTermsAndPolicies supplies each title and what a press
 * does, and this component only draws them.
 */
import { StyleSheet } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { MenuItem, Screen } from '@/design-system';
import { Colors, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { useTermsAndPolicies } from './useTermsAndPolicies';

/**
 * Sits on the header, not on the screen as a whole.
 */
export const TermsAndPoliciesTestID = 'TermsAndPolicies';

/** Leads to the legal documents of the app. */
export function TermsAndPolicies() {
  // Titles are shown as they come, without tx, and double as React keys, so two entries must not
  // share one.
  const menuItems = useTermsAndPolicies();
  return (
    <Screen
      header={
        <BackHeader
          title={tx('app_settings_terms', '{Terms and Policies}')}
          testID={TermsAndPoliciesTestID}
        />
      }
    >
      {menuItems.map(({ title, onPress }) => (
        <MenuItem
          key={title}
          title={title}
          onPress={() => void onPress()}
          trailingIconName="chevronRight"
          textColor={Colors.primaryBlack}
          containerStyle={styles.row}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
});
