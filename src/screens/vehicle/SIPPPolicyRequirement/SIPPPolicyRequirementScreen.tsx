/*
 * Shows a policy text as styled HTML with an accept and a decline button in the footer. The title,
 * the text and both handlers come from useSippPolicyRequirementScreen.
 */
import { BackHeader } from '@/components/BackHeader';
import { Button, Screen } from '@/design-system';
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebView } from '@/design-system/components/web-view';
import { WebViewCssStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { useSippPolicyRequirementScreen } from './useSippPolicyRequirementScreen';

/** The policy that a special car needs, to accept or to decline. */
export function SIPPPolicyRequirementScreen() {
  const page = useSippPolicyRequirementScreen();
  // The screen itself doesn't scroll, so a policy longer than the page has to scroll inside the
  // web view.
  return (
    <Screen
      scrolls={false}
      hasFields={false}
      header={<BackHeader title={page.title} />}
      footer={
        <>
          <Button label={tx('terms_and_conditions_accept_title')} width="100%" onPress={page.handleAccept} />
          <Button
            variant="secondary"
            label={tx('standard_decline_title')}
            width="100%"
            onPress={page.handleDecline}
          />
        </>
      }
    >
      <WebView html={addStylesToHtml(`<p>${page.policyText}</p>`, WebViewCssStyles.sippPolicyAndroid)} />
    </Screen>
  );
}
