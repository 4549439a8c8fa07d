import { StyleSheet } from 'react-native';

import { BackHeader } from '@/components/BackHeader/BackHeader';
import { MenuItem, Screen } from '@/design-system';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { Colors, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { useTermsAndPolicies } from './useTermsAndPolicies';

export const TermsAndPoliciesTestID = 'TermsAndPolicies';

/** Leads to the legal documents of the app. */
export function TermsAndPolicies() {
  const { menuItems, serviceError } = useTermsAndPolicies();
  return (
    <Screen
      header={
        <BackHeader
          title={tx('app_settings_terms', '{Terms and Policies}')}
          testID={TermsAndPoliciesTestID}
        />
      }
      modals={
        <>
          <LoadingModal />
          <DefaultErrorModal errorMessage={serviceError} />
        </>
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
