import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebViewCssStyles } from '@/foundation/constants';
import { useTryAgain } from '@/hooks/useTryAgain';
import { fetchPrepayPolicies } from '@/services/calls/booking';
import { selectPrepayPolicies } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { WebPage } from './WebPage';

export const prePayPoliciesTestIds = { container: 'prepayPolicies' } as const;

/** What holds for those who pay when they book: the terms that came last, and the new ones once they are here. */
export function PrepayPolicies() {
  const terms = useAppSelector(selectPrepayPolicies);
  useTryAgain('prepay policies', (_, options) => fetchPrepayPolicies(options));
  return (
    <WebPage
      html={addStylesToHtml(terms ?? '', WebViewCssStyles.rentalTermsAndConditions)}
      testID={prePayPoliciesTestIds.container}
    />
  );
}
