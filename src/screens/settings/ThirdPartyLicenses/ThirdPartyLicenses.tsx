/*
 * Lists the entries of packages.json and asks before a licence is opened outside the app. A press
 * on a row goes to onDependencyPress, which shows the modal; its continue button then runs
 * onContinuePress from the same hook call. The Screen does not scroll because the FlatList does.
 * The version inside packageName keeps the list keys apart when two versions of one package are
 * listed.
 */
import { FlatList } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { AboutToLeaveAppModal } from '@/design-system/components/leave-app-modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { Dependency } from './Dependency';
import packages from './packages.json';
import { useThirdPartyLicenses } from './useThirdPartyLicenses';

export const ThirdPartyLicensesTestID = 'ThirdPartyLicenses';

/** The outside packages that the app is built from. */
export function ThirdPartyLicenses() {
  const { onDependencyPress, onContinuePress } = useThirdPartyLicenses();
  return (
    <Screen
      scrolls={false}
      header={
        <BackHeader
          title={tx('settings_about_row_licenses_title', '{Third Party Licenses}')}
          testID={ThirdPartyLicensesTestID}
        />
      }
      modals={
        <AboutToLeaveAppModal
          modalId={ModalIds.leaveAppModal}
          onContinuePress={() => void onContinuePress()}
        />
      }
    >
      <FlatList
        {...tapsOnList}
        data={packages}
        keyExtractor={({ packageName }) => packageName}
        renderItem={({ item }) => <Dependency {...item} onDependencyPress={onDependencyPress} />}
      />
    </Screen>
  );
}
