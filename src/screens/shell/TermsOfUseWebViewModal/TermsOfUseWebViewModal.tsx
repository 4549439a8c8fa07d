import { Header, Screen } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { tx } from '@/localization';
import { useTermsOfUseWebViewModal } from './useTermsOfUseWebViewModal';

export const TermsOfUseWebviewTestIds = { container: 'TermsOfUseWebviewModal' } as const;

/** The terms of use of the user's country. */
export function TermsOfUseWebViewModal() {
  const { termsOfUseUrl, onPressDismiss } = useTermsOfUseWebViewModal();
  return (
    <Screen
      scrolls={false}
      header={
        <Header
          title={tx('terms_of_use_screen_title')}
          rightIconProps={{
            name: 'x2',
            buttonAccessibilityLabel: tx('standard_close_button'),
            onPress: onPressDismiss,
          }}
        />
      }
      testID={TermsOfUseWebviewTestIds.container}
    >
      <WebView uri={termsOfUseUrl} />
    </Screen>
  );
}
