/*
 * Draws the question about text messages in one of two layouts. In the selected European region it
 * is a single paragraph with the privacy link; elsewhere it is a title, two radio buttons and a
 * paragraph with links to both policies. The hook supplies the buttons and the choice of layout,
 * and stores the answer, so the component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { PrivacyPolicyLink } from '@/components/PrivacyPolicyLink/PrivacyPolicyLink';
import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { RadioGroup } from '@/design-system/forms';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';
import { useSmsNotificationRadioBtn } from './useSmsNotificationRadioBtn';

export const SmsNotificationRadioBtnTestIds = {
  container: 'smsNotification',
  privacyPolicy: 'smsNotificationPrivacyPolicy',
  smsPolicy: 'smsNotificationSmsPolicy',
} as const;

interface SmsNotificationRadioBtnProps {
  /** Where the screen goes on below it with another section. */
  withBottomDivider?: boolean;
  /** For analytics, which tells the two screens apart that show it. */
  isDriverDetails?: boolean;
}

/** The renter's consent to text messages about the rental. Showing it is enough to have an answer. */
export function SmsNotificationRadioBtn({
  withBottomDivider = false,
  isDriverDetails = false,
}: SmsNotificationRadioBtnProps) {
  // Called before the layout is chosen, so the default answer is stored in either layout, with or
  // without buttons.
  const { buttons, isCorporateEuropeCor, navigateToSMSPolicy } = useSmsNotificationRadioBtn(isDriverDetails);
  // Made once for both layouts. The key PrivacyPolicy, like SMSTerms below, has to match the
  // placeholder in the translated text, or the link finds no place there.
  const PrivacyPolicy = <PrivacyPolicyLink testID={SmsNotificationRadioBtnTestIds.privacyPolicy} />;
  return (
    <View
      style={[styles.container, withBottomDivider && styles.divider]}
      testID={SmsNotificationRadioBtnTestIds.container}
    >
      {isCorporateEuropeCor ? (
        <Text variant="bodySm">
          {txWithComponents('autocomm_sms_contact_information_copy', null, { PrivacyPolicy })}
        </Text>
      ) : (
        <>
          <Text variant="bodyBold">{tx('autocomm_sms_radio_buttons_title')}</Text>
          <RadioGroup buttons={buttons} />
          <Text variant="bodySm">
            {txWithComponents('autocomm_sms_subtitle', null, {
              PrivacyPolicy,
              SMSTerms: (
                <TextLink
                  variant="bodySmLink"
                  text={tx('autocomm_sms_terms')}
                  onClick={navigateToSMSPolicy}
                  testID={SmsNotificationRadioBtnTestIds.smsPolicy}
                />
              ),
            })}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The container has no line of its own; the divider style is added only when the caller asks for
 * it.
 */
const styles = StyleSheet.create({
  container: { gap: Spacing.xxxSmall, padding: Padding.xxSmall },
  divider: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
});
