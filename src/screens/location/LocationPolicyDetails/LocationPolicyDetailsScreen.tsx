/*
 * Shows the HTML that useLocationPolicyDetails finds, below a header with the way back. When there
 * is no such policy, html is undefined and the web view is left out, while the header stays for
 * leaving the page.
 */
import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { Padding } from '@/design-system/theme';
import { tx } from '@/localization';
import { useLocationPolicyDetails } from './useLocationPolicyDetails';

const LocationPolicyDetailsTestId = 'locationPolicyDetailContainer';

/** The text of one policy. */
export function LocationPolicyDetailsScreen() {
  const { html } = useLocationPolicyDetails();
  return (
    <Screen
      scrolls={false}
      header={<BackHeader title={tx('policy_details_title')} />}
      contentStyle={{ paddingHorizontal: Padding.xxSmall }}
    >
      {!!html && <WebView html={html} testID={LocationPolicyDetailsTestId} />}
    </Screen>
  );
}
