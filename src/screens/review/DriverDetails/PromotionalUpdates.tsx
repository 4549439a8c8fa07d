/*
 * Shows the checkbox for offers by e-mail with the consent text beneath it. The hook holds the
 * answer and also decides whether the question is put at all.
 */
import { View } from 'react-native';

import { MarketingConsent } from '@/components/PrivacyPolicyLink/MarketingConsent';
import { Checkbox } from '@/design-system';
import { tx } from '@/localization';
import { promotionalUpdatesTestIds, styles } from './styles';
import { usePromotionalUpdates } from './usePromotionalUpdates';

/** Asks whoever gets no offers by e-mail yet. */
export function PromotionalUpdates() {
  const { isChecked, shouldShow, onCheckboxPress } = usePromotionalUpdates();
  // The hook has already run by now, so the booking can receive an answer even when nothing is
  // drawn.
  if (!shouldShow) return null;
  return (
    <View style={styles.options}>
      <Checkbox
        title={tx('reservation_driver_info_email_toggle_title')}
        status={isChecked ? 'checked' : 'unchecked'}
        onPress={onCheckboxPress}
        testID={promotionalUpdatesTestIds.checkbox}
      />
      <MarketingConsent linkTestID={promotionalUpdatesTestIds.privacyPolicy} />
    </View>
  );
}
