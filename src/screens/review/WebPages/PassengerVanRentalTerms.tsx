/*
 * Shows the terms for passenger vans with a button to accept them. Pressing it leads on to the
 * extras, so this page stands between the choice of such a van and that step.
 */
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { RouteConstants, WebViewCssStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { selectPassengerTerms } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { WebPage } from './WebPage';

export const PassengerVanTermsTestIds = { container: 'passengerVanTerms' } as const;

/** What renters of a van for many passengers accept before they choose extras. */
export function PassengerVanRentalTerms() {
  const terms = useAppSelector(selectPassengerTerms);
  return (
    <WebPage
      html={addStylesToHtml(`<p>${terms}</p>`, WebViewCssStyles.passengerTermsAndConditions)}
      button={{
        label: tx('terms_and_conditions_accept_title'),
        // Accepting only navigates; this handler writes nothing to the store.
        onPress: () => navigateTo({ pathname: RouteConstants.vehicleExtras }),
      }}
      testID={PassengerVanTermsTestIds.container}
    />
  );
}
