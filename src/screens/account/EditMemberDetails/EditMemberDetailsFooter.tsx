/*
 * Sets the marketing consent in the footer's own style and gives its link a test id.
 */
import { View } from 'react-native';

import { MarketingConsent } from '@/components/PrivacyPolicyLink/MarketingConsent';
import { EditMemberDetailsFooterTestIds, styles } from './styles';

export const EditMemberDetailsFooter = () => (
  <View style={styles.footer}>
    <MarketingConsent linkTestID={EditMemberDetailsFooterTestIds.privacyPolicy} />
  </View>
);
