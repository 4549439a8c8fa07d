import { View, type StyleProp, type ViewStyle } from 'react-native';

import { WebViewCssStyles } from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { addStylesToHtml } from '../leave-app-modal';
import { styles } from '../modal/styles';
import { isWebAddress } from './addresses';
import { WebView } from './WebView';

interface ModalWebViewProps {
  /** HTML. */
  content: string;
  /** Leaves the screen reader's focus where it is. */
  noFocus?: boolean;
  webViewStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ModalWebView({ content, noFocus = false, webViewStyle, testID }: ModalWebViewProps) {
  return (
    <View accessible={noFocus} style={styles.webViewContainer}>
      <WebView
        testID={testID}
        webViewStyle={webViewStyle}
        nestedScrollEnabled
        html={addStylesToHtml(content, WebViewCssStyles.scrollingWebModal)}
        onDocumentRequest={openDocument}
      />
    </View>
  );
}

/** Without a question: it would take the place of the modal that shows the link. */
function openDocument(url: string): void {
  if (isWebAddress(url)) void openUrl(url);
}
