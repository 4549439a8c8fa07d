/*
 * Renders the wayfinding text of one branch as HTML in a web view under a back header. The hook
 * supplies both the finished text and the back action, so the component keeps no state of its own.
 */
import { StyleSheet } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebView } from '@/design-system/components/web-view';
import { Padding } from '@/design-system/theme';
import { WebViewCssStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { useDirectionsFromTerminal } from './useDirectionsFromTerminal';

export const directionsFromTerminalTestIds = {
  directionsFromTerminalWebView: 'directionsFromTerminalWebView',
} as const;

/** The way from the airport's terminal to the branch. */
export function DirectionsFromTerminal() {
  const { wayfindings, onBackPressed } = useDirectionsFromTerminal();
  // The screen's own scrolling is off, which leaves a long text to the web view. As long as the
  // branch is not in the store, the text is '' and the page is an empty paragraph.
  return (
    <Screen
      scrolls={false}
      header={<BackHeader title={tx('terminal_directions_title')} onPressBack={onBackPressed} />}
      contentStyle={styles.content}
    >
      <WebView
        html={addStylesToHtml(`<p>${wayfindings}</p>`, WebViewCssStyles.directionsFromTerminal)}
        testID={directionsFromTerminalTestIds.directionsFromTerminalWebView}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Padding.xxxSmall, paddingVertical: Padding.xxSmall },
});
