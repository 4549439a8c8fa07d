import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebViewCssStyles } from '@/foundation/constants';
import { removeHtmlTag } from '@/foundation/texts';
import { WebPage } from '../WebPages/WebPage';
import { useKeyFactsPolicy } from './useKeyFactsPolicy';

/** What the contract says on one protection, one piece of equipment or one rule. */
export function KeyFactsPolicyWebView() {
  const { description, policyText } = useKeyFactsPolicy();
  return (
    <WebPage
      heading={removeHtmlTag(description)}
      html={addStylesToHtml(`<p>${policyText}</p>`, WebViewCssStyles.extraInfo)}
    />
  );
}
