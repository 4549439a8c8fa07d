/*
 * Lays out the sign-in screen around `SignInForm`. `useSignIn` supplies the handlers and the
 * loyalty number, and the form reports back through `onSignInSuccess`. The modals and the toast
 * are placed here under their ids. One flag, `hideJoinNowCompleteEnrollment`, removes both the
 * bottom bar and the row for joining.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FooterButton, Header, Screen, Text, TextButton } from '@/design-system';
import { ContactUsModal } from '@/design-system/components/error-modals';
import { AboutToLeaveAppModal } from '@/design-system/components/leave-app-modal';
import { EndpointConstants, ModalIds, ToastIds } from '@/foundation/constants';
import { openKPlusLink } from '@/foundation/links';
import { tx } from '@/localization';
import { TermsAndConditionsModal } from '../TermsAndConditionsModal/TermsAndConditionsModal';
import { SignInForm } from './SignInForm';
import { SignInTestID, styles } from './styles';
import { useSignIn } from './useSignIn';

export function SignIn() {
  // The footer button stands at the lower edge of the screen, so this inset becomes its margin and
  // keeps it clear of the system's own controls.
  const { bottom } = useSafeAreaInsets();
  const signIn = useSignIn();

  // The toast is listed here because `useForgotPassword` goes back first and shows
  // `ToastIds.forgotPasswordEmail` afterwards, when its own screen is closing. With a
  // `loyaltyNumber` the form asks for the password alone and signs in with that number as the
  // username.
  return (
    <Screen
      header={
        <Header
          title={tx('login_title')}
          rightIconProps={{
            name: 'x2',
            buttonAccessibilityLabel: tx('standard_close_button'),
            onPress: signIn.onBackPressed,
          }}
        />
      }
      scrollProps={{ keyboardDismissMode: 'on-drag' }}
      bottomBar={
        !signIn.hideJoinNowCompleteEnrollment && (
          <FooterButton
            topBorder
            bottomBorder
            iconName="passenger1"
            title={tx('complete_enrollment_initiate')}
            onPress={signIn.onCompletedEnrollmentPressed}
            style={{ marginBottom: bottom }}
            testID={SignInTestID.completeEnrollment}
          />
        )
      }
      toasts={{ [ToastIds.forgotPasswordEmail]: tx('forgot_password_email_sent_message') }}
      modals={
        <>
          <AboutToLeaveAppModal
            modalId={ModalIds.signInAboutToLeaveApp}
            bodyText={tx('alert_open_browser_body')}
            onContinuePress={openKPlusLink(EndpointConstants.completeEnrollment)}
          />
          <ContactUsModal modalId={ModalIds.signInContactUs} contactUs={signIn.contactUs} />
          <TermsAndConditionsModal />
        </>
      }
    >
      <SignInForm
        testID={SignInTestID.form}
        onSignInSuccess={signIn.onSignInSuccess}
        loyaltyNumber={signIn.loyaltyNumber}
      />
      {!signIn.hideJoinNowCompleteEnrollment && (
        <View style={styles.joinRow}>
          <Text>{tx('login_dont_have_an_account_title')}</Text>
          <TextButton
            title={tx('login_sign_up_title')}
            textSize="small"
            onPress={signIn.handleJoinNow}
            testID={SignInTestID.joinNow}
          />
        </View>
      )}
    </Screen>
  );
}
