import { View } from 'react-native';

import { PrivacyPolicyLink } from '@/components/PrivacyPolicyLink/PrivacyPolicyLink';
import { Text } from '@/design-system';
import { txWithComponents } from '@/localization';
import { EditMemberDetailsFooterTestIds, styles } from './styles';

/** What signing up for e-mails means. */
export const EditMemberDetailsFooter = () => (
  <View style={styles.footer}>
    <Text variant="bodySm">
      {txWithComponents('gdpr_marketing_optin_lang', null, {
        policies: <PrivacyPolicyLink testID={EditMemberDetailsFooterTestIds.privacyPolicy} />,
      })}
    </Text>
  </View>
);
