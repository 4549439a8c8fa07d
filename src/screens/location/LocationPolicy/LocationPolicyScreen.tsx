import { FlatList } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { PolicyTile } from '../PolicyTile';
import { LocationPolicyTestIds } from './styles';
import { useLocationPolicy } from './useLocationPolicy';

/** The policies of a branch or of the reservation in progress, by name. */
export function LocationPolicyScreen() {
  const { policiesList, navigateToPolicyDetails } = useLocationPolicy();
  return (
    <Screen scrolls={false} header={<BackHeader title={tx('policies_title')} />}>
      <FlatList
        {...tapsOnList}
        data={policiesList}
        // An addendum can have the code of a policy.
        keyExtractor={({ code }, index) => `${code}${index}`}
        renderItem={({ item: { code, description, display_text } }) => (
          <PolicyTile
            title={description}
            onPress={navigateToPolicyDetails(code, display_text ? 'true' : 'false')}
            variant="bodyLgBold"
            testID={LocationPolicyTestIds.item}
          />
        )}
      />
    </Screen>
  );
}
