import { View } from 'react-native';

import { Header } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { useAppTheme } from '@/design-system/theme';
import { tx } from '@/localization';
import { useTermsOfUseWebViewModal } from './useTermsOfUseWebViewModal';

export const TermsOfUseWebviewTestIds = { container: 'TermsOfUseWebviewModal' } as const;

/** The terms of use of the user's country. */
export function TermsOfUseWebViewModal() {
  const { component } = useAppTheme();
  const { termsOfUseUrl, onPressDismiss } = useTermsOfUseWebViewModal();
  return (
    <View style={component.page.container} testID={TermsOfUseWebviewTestIds.container}>
      <Header
        title={tx('terms_of_use_screen_title')}
        rightIconProps={{
          name: 'x2',
          buttonAccessibilityLabel: tx('standard_close_button'),
          onPress: onPressDismiss,
        }}
      />
      <WebView uri={termsOfUseUrl} />
    </View>
  );
}
