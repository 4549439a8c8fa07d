import { View } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { RouteConstants } from '@/foundation/constants';
import { FallbackPrivacyPolicyUrl } from '@/foundation/constants/web-urls';
import { useSupportContactData } from '@/hooks/useSupportContactData';
import { tx, txWithComponents } from '@/localization';
import { navigateTo } from '@/navigation';
import { EditMemberDetailsFooterTestIds, styles } from './styles';

/** What signing up for e-mails means. */
export function EditMemberDetailsFooter() {
  const { privacyPolicyUrl: uri = FallbackPrivacyPolicyUrl } = useSupportContactData() ?? {};
  const policies = (
    <TextLink
      variant="bodySmLink"
      text={tx('privacy_policy_link')}
      onClick={() => navigateTo({ pathname: RouteConstants.reservationPrivacyWebViewModal, params: { uri } })}
      testID={EditMemberDetailsFooterTestIds.privacyPolicy}
    />
  );
  return (
    <View style={styles.footer}>
      <Text variant="bodySm">{txWithComponents('gdpr_marketing_optin_lang', null, { policies })}</Text>
    </View>
  );
}
