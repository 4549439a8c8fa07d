import { FlatList, TouchableOpacity } from 'react-native';

import { BackHeader } from '@/components/BackHeader/BackHeader';
import { Screen, Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { LocationPolicyTestIds, styles } from './styles';
import { useLocationPolicy } from './useLocationPolicy';

/** The policies of a branch or of the reservation in progress, by name. */
export function LocationPolicyScreen() {
  const { policiesList, navigateToPolicyDetails } = useLocationPolicy();
  return (
    <Screen scrolls={false} header={<BackHeader title={tx('policies_title')} />}>
      <FlatList
        data={policiesList}
        // An addendum can have the code of a policy.
        keyExtractor={({ code }, index) => `${code}${index}`}
        renderItem={({ item: { code, description, display_text } }) => (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={description}
            onPress={navigateToPolicyDetails(code, display_text ? 'true' : 'false')}
            style={styles.row}
            testID={LocationPolicyTestIds.item}
          >
            <Text accessible={false} variant="bodyLgBold" color={Colors.primary1}>
              {description}
            </Text>
          </TouchableOpacity>
        )}
      />
    </Screen>
  );
}
