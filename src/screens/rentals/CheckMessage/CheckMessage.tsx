/*
 * Renders the page that follows a request for a rental link: where the link went, a box for people
 * who didn't get it, and the ways to leave. It keeps no state; useCheckMessage supplies the flags,
 * the address and the handlers. The channel picks one of two parallel tables of text keys, so the
 * markup is written once for phone and email. Inside the box the attempt limit takes precedence,
 * then the link to resend, and otherwise a notice that the message was sent.
 */
import { View } from 'react-native';

import { Button, Icon, Screen, Text, TextButton } from '@/design-system';
import { ReCaptchaErrorModal } from '@/design-system/components/error-modals';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { CloseHeader } from '../shared/CloseHeader';
import { styles } from './styles';
import { useCheckMessage } from './useCheckMessage';

/** Says where the link to a rental went, and sends it again. */
export function CheckMessage() {
  // The three flags that steer the markup are taken out by name, while the address, the handlers
  // and availableToResend stay together in sent.
  const { isLookUpWithPhone, isByNumber, reachMaxAttemptError, ...sent } = useCheckMessage();
  // Both tables have the same keys, so whatever is read from texts exists for either channel. A
  // key added to only one of them fails to compile where it is read here.
  const texts = isLookUpWithPhone ? phoneTexts : emailTexts;
  return (
    <Screen
      hasFields={false}
      header={<CloseHeader title={tx(texts.title)} onClose={sent.onCloseClicked} />}
      contentStyle={styles.content}
      footer={<Button label={tx('got_it_cta')} width="100%" onPress={sent.onGotItPressed} />}
      modals={
        <ReCaptchaErrorModal
          id={ModalIds.checkMessageReCaptchaErrorModal}
          description={tx('recaptcha_error_unauth_text')}
          contactUs={useAppSelector(selectContactUs)}
          onModalDismissed={() => hideModal()}
        />
      }
    >
      <View style={styles.message}>
        <Icon name="check2" size={IconSize.huge} color={Colors.primary1} />
        <Text variant="headingXl" textAlign="center" accessibilityRole="header">
          {tx(texts.heading)}
        </Text>
        <Text textAlign="center">{tx(isByNumber ? texts.toConfirm : texts.toSee)}</Text>
        <Text variant="bodyBold" textAlign="center">
          {sent.userInput}
        </Text>
      </View>
      <View style={[styles.box, reachMaxAttemptError && styles.limitReached]}>
        {reachMaxAttemptError && <Icon name="caution2" size={IconSize.small} color={Colors.utilityError} />}
        <Text variant="bodyBold" textAlign="center" accessibilityRole="header">
          {tx(texts.troubleHeading)}
        </Text>
        <Text textAlign="center">{tx(texts.trouble)}</Text>
        {reachMaxAttemptError ? (
          <Text textAlign="center" color={Colors.utilityError} accessibilityLiveRegion="polite">
            {tx(texts.limit)}
          </Text>
        ) : sent.availableToResend ? (
          <TextButton
            underlined
            title={tx(texts.resend)}
            style={styles.link}
            onPress={sent.onResentClicked}
          />
        ) : (
          <View style={styles.sent} accessible accessibilityLiveRegion="polite">
            <Icon name="check2" size={IconSize.small} color={Colors.primary1} />
            <Text>{tx(texts.sent)}</Text>
          </View>
        )}
        <Link title={tx('try_another_lookup_method_cta')} onPress={sent.onBackPressed} />
      </View>
    </Screen>
  );
}

/**
 * Passes title and onPress straight on, so a prop added to this type reaches TextButton as well.
 * It is declared below the component that uses it, which works because that component runs only
 * after the module has loaded.
 */
const Link = (link: { title: string; onPress: () => void }) => (
  <TextButton {...link} underlined style={styles.link} labelStyle={styles.linkText} />
);

/**
 * These are keys for tx, not texts to display. Of toSee and toConfirm one is shown: toConfirm when
 * the rental was asked for by its number, toSee after a search. The keys limit, resend and sent
 * also exclude one another, while troubleHeading and trouble stay visible beside each of them.
 */
const phoneTexts = {
  title: 'check_your_messages_title',
  heading: 'check_your_messages_subtitle',
  toSee: 'check_your_messages_title_description',
  toConfirm: 'check_your_messages_title_description_confirm',
  troubleHeading: 'check_your_messages_troubleshoot_header',
  trouble: 'check_your_messages_troubleshoot_description',
  limit: 'message_sent_max_attempt_error',
  resend: 'send_another_message_cta',
  sent: 'message_sent',
} as const;

/**
 * Has to mirror phoneTexts key for key. The hook falls back to the email variant for an input type
 * it doesn't know, so this table also serves that case.
 */
const emailTexts = {
  title: 'check_your_email_title',
  heading: 'check_your_email_subtitle',
  toSee: 'check_your_email_title_description',
  toConfirm: 'check_your_email_title_description_confirm',
  troubleHeading: 'check_your_email_troubleshoot_header',
  trouble: 'check_your_email_troubleshoot_description',
  limit: 'email_sent_max_attempt_error',
  resend: 'send_another_email_cta',
  sent: 'email_sent',
} as const;
