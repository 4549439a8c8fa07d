import { View } from 'react-native';

import { PrivacyPolicyLink } from '@/components/PrivacyPolicyLink/PrivacyPolicyLink';
import { Checkbox, Text } from '@/design-system';
import { tx, txWithComponents } from '@/localization';
import { promotionalUpdatesTestIds, styles } from './styles';
import { usePromotionalUpdates } from './usePromotionalUpdates';

/** Asks whoever gets no offers by e-mail yet. */
export function PromotionalUpdates() {
  const { isChecked, shouldShow, onCheckboxPress } = usePromotionalUpdates();
  if (!shouldShow) return null;
  return (
    <View style={styles.options}>
      <Checkbox
        title={tx('reservation_driver_info_email_toggle_title')}
        status={isChecked ? 'checked' : 'unchecked'}
        onPress={onCheckboxPress}
        testID={promotionalUpdatesTestIds.checkbox}
      />
      <Text variant="bodySm">
        {txWithComponents('gdpr_marketing_optin_lang', null, {
          policies: <PrivacyPolicyLink testID={promotionalUpdatesTestIds.privacyPolicy} />,
        })}
      </Text>
    </View>
  );
}
