/*
 * Tells of a failed sign-in in one of two ways, chosen by `shouldShowResetOptions`: it lists the
 * rules for passwords, or it offers links for a forgotten password or username. It keeps no state,
 * so its parent decides when it appears, which of the two it shows and where the links lead.
 */
import { View } from 'react-native';

import { Icon, Text, TextButton } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { bulletPointPrefix } from '@/foundation/texts';
import { tx } from '@/localization';
import { signInBannerstyles as styles, SignInErrorBannerTestID } from './styles';

interface SignInErrorBannerProps {
  /** Offers ways out in place of the rules for passwords. */
  shouldShowResetOptions: boolean;
  /**
   * Both callbacks are required, but they can be reached only with the reset options, as the list
   * of rules has no links.
   */
  onForgotPassword: () => void;
  onForgotUsername: () => void;
}

/** Stands above the form once a sign-in has failed. */
export function SignInErrorBanner({
  shouldShowResetOptions,
  onForgotPassword,
  onForgotUsername,
}: SignInErrorBannerProps) {
  // The polite live region lets Android read the banner out when it changes, without cutting off
  // other speech. Icon and title form one accessible element, so a screen reader stops once and
  // announces a header.
  return (
    <View style={styles.banner} accessibilityLiveRegion="polite" testID={SignInErrorBannerTestID.banner}>
      <View accessible accessibilityRole="header" style={styles.header}>
        <Icon name="caution2" size={IconSize.large} color={Colors.utilityError} />
        <Text variant="headingMdBold" flexStyle={styles.title}>
          {tx(shouldShowResetOptions ? 'Login_reset_header' : 'Login_error_title')}
        </Text>
      </View>
      {shouldShowResetOptions ? (
        <>
          <Text>{tx('Login_error_text_two')}</Text>
          <TextButton
            title={tx('login_password_forgot_title')}
            textSize="medium"
            style={styles.link}
            onPress={onForgotPassword}
            testID={SignInErrorBannerTestID.forgotPassword}
          />
          <TextButton
            title={tx('login_identification_forgot_title')}
            textSize="medium"
            style={styles.link}
            onPress={onForgotUsername}
            testID={SignInErrorBannerTestID.forgotUsername}
          />
          <Text>{tx('forgot_member_number_continued')}</Text>
        </>
      ) : (
        <>
          <Text>{tx('Login_error_text_one')}</Text>
          {rules.map(rule => (
            <Text key={rule}>{bulletPointPrefix(tx(rule))}</Text>
          ))}
        </>
      )}
    </View>
  );
}

/** What every password has to be. */
const rules = [
  'cp_must_contain_letter',
  'cp_must_be_at_least_8_characters',
  'cp_must_contain_number',
  'cp_cannot_contain_condition',
  'cp_cannot_contain_fn_ln_condition',
  'cp_must_be_case_sensitive',
] as const;
