/*
 * Draws the sign-in link that the search form and the no-results view share. A press is first
 * reported to analytics and then opens the sign-in page.
 */
import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { TextButton } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { MyRentalTabToggleOptions } from '../shared/myRentalDetailsConstants';
import { SignInButtonTestID, styles } from './styles';

/** Members find their receipts among their past rentals. */
export const SignInLink = () => (
  <TextButton
    title={tx('get_receipt_signin')}
    textSize="medium"
    underlined
    style={styles.link}
    onPress={navigateToSignIn}
    testID={SignInButtonTestID}
  />
);

function navigateToSignIn(): void {
  trackActionForAdobe({
    action: AnalyticsAction.getReceiptSignIn,
    value: { template: AnalyticsActionValues.getReceiptSignIn },
  });
  // The params name the page of rentals and its tab of past ones, so the member's goal travels
  // along to the sign-in page.
  navigateTo({
    pathname: RouteConstants.authSignIn,
    params: { lastPage: RouteConstants.myRentals, rentalType: MyRentalTabToggleOptions.past },
  });
}
