import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebViewCssStyles } from '@/foundation/constants';
import { selectContractDetails } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { WebPage } from './WebPage';

/** What the account or the promotion of this booking asks for. */
export function AccountTermsAndConditions() {
  const { terms_and_conditions: terms } = useAppSelector(selectContractDetails);
  return <WebPage html={addStylesToHtml(`<p>${terms ?? ''}</p>`, WebViewCssStyles.extraInfo)} />;
}
