/*
 * Shows the notice of the pick-up branch as HTML, with a button that goes back to the page before.
 * Each address the web view wants to load passes through staysInPage, which keeps web links out of
 * the page and asks before opening them elsewhere.
 */
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import type { NavigationRequest } from '@/design-system/components/web-view';
import { WebViewCssStyles } from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import { showDialog } from '@/platform/dialogs';
import { selectPickupBranchNotice } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';
import { WebPage } from './WebPage';

export const BranchInfoWebviewTestIds = { container: 'branchInfoWebviewModal' } as const;

/** What the pick-up branch wants everybody to know before they book. */
export function BranchInfoWebviewModal() {
  // Without a notice both texts are empty, so the page still renders.
  const { description = '', policy_text: text = '' } = useAppSelector(selectPickupBranchNotice) ?? {};
  return (
    <WebPage
      html={addStylesToHtml(`<h1>${description}</h1><p>${text}</p>`, WebViewCssStyles.branchInfoModal)}
      handleShouldStartLoad={staysInPage}
      button={{ label: tx('reservation_extras_footer_continue_title'), onPress: navigateBack }}
      testID={BranchInfoWebviewTestIds.container}
    />
  );
}

/** Web pages open in the browser, for those who agree. */
function staysInPage({ url }: NavigationRequest): boolean {
  // The prefix covers https as well. Other addresses, such as about:blank, may load here.
  if (!url.startsWith('http')) return true;
  showDialog({
    title: tx('alert_open_browser_text'),
    buttons: [{ text: 'Cancel' }, { text: 'Continue', onPress: () => void openUrl(url, 'Error') }],
  });
  // The load is refused at once, before the dialog has an answer.
  return false;
}
