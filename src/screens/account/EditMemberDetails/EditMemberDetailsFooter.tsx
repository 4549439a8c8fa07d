import { View } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { tx, txWithComponents } from '@/localization';
import { EditMemberDetailsFooterTestIds, styles } from './styles';
import { useEditMemberDetailsFooter } from './useEditMemberDetailsFooter';

/** What signing up for e-mails means. */
export function EditMemberDetailsFooter() {
  const { openPrivacyPolicy } = useEditMemberDetailsFooter();
  const policies = (
    <TextLink
      variant="bodySmLink"
      text={tx('privacy_policy_link')}
      onClick={openPrivacyPolicy}
      testID={EditMemberDetailsFooterTestIds.privacyPolicy}
    />
  );
  return (
    <View style={styles.footer}>
      <Text variant="bodySm">{txWithComponents('gdpr_marketing_optin_lang', null, { policies })}</Text>
    </View>
  );
}
