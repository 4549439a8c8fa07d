import type { RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { WebViewOption } from '@/foundation/constants';
import { openServerLink } from '@/foundation/server-links';
import { WebView as PhoneWebView, type NavigationState, type WebViewHandle } from '@/platform/web-view';
import { Colors, useAppTheme } from '../../theme';
import { AboutToLeaveAppModal } from '../leave-app-modal';
import { Loader } from '../loader';
import { useKMWebView, type NavigationRequest } from './useKMWebView';

export const WebViewTestID = 'KMWebView';

export interface WebViewProps {
  /** Shows the page at this address. */
  uri?: string;
  /** Shows this HTML. Its links are not checked against the list of hosts. */
  html?: string;
  /** What a page shows: decides the scripts it gets. */
  option?: WebViewOption;
  /** Loads pages of known hosts only; on when absent. */
  validateDomains?: boolean;
  /** Asked before the list of hosts; false refuses the address. */
  onShouldStartLoadWithRequest?: (url: string) => boolean;
  /** Gets the links to documents. When absent, the user is asked whether to leave the app for them. */
  onDocumentRequest?: (url: string) => void;
  /** Pages: each change of the page, in place of the rule for FAQ pages. */
  onNavigationStateChange?: (state: NavigationState, view: RefObject<WebViewHandle | null>) => void;
  /** Pages: the page is about to unload. */
  onBeforeUnload?: () => void;
  /** HTML: has the last word on a link that passed all other tests. */
  handleShouldStartLoad?: (request: NavigationRequest) => boolean;
  /** HTML: each change of the page. */
  handleNavigationChange?: (state: NavigationState) => void;
  /** Pages: a load begins. */
  onLoadStart?: () => void;
  /** A load has ended. */
  onLoadEnd?: () => void;
  /** Shows a loader while there is neither address nor HTML; on when absent. */
  shouldDisplayLoading?: boolean;
  /** Shows the view's own indicator until its first load ends; on when absent. */
  startInLoadingState?: boolean;
  scrollEnabled?: boolean;
  /** Lets the page scroll inside a scroll view. */
  nestedScrollEnabled?: boolean;
  webViewStyle?: StyleProp<ViewStyle>;
  /** Of the view around it. */
  testID?: string;
}

export function WebView({
  uri,
  html,
  option,
  validateDomains = true,
  onShouldStartLoadWithRequest,
  onDocumentRequest,
  onNavigationStateChange,
  onBeforeUnload,
  handleShouldStartLoad,
  handleNavigationChange,
  onLoadStart,
  onLoadEnd,
  shouldDisplayLoading = true,
  startInLoadingState = true,
  scrollEnabled,
  nestedScrollEnabled = false,
  webViewStyle,
  testID,
}: WebViewProps) {
  const { component } = useAppTheme();
  const {
    webviewRef,
    externalLink,
    onExternalLinkNavigationConcluded,
    supportMultipleWindows,
    onLoad,
    onHistoryChange,
    onNavigationChange,
    isMissing,
    onError,
    onGone,
    onShouldLoadRequest,
    onMessage,
  } = useKMWebView({
    source: uri || html,
    option,
    validateDomains: validateDomains && !html,
    onShouldStartLoadWithRequest,
    onDocumentRequest,
    onBeforeUnload,
  });

  const handleExternalLinkNavigation = async () => {
    if (!externalLink) return;
    await openServerLink(externalLink.url);
    onExternalLinkNavigationConcluded(externalLink);
  };

  const view = {
    testID: WebViewTestID,
    ref: webviewRef,
    startInLoadingState,
    scrollEnabled,
    nestedScrollEnabled,
    style: webViewStyle,
    onError,
    onGone,
  };
  return (
    <View testID={testID} style={component.webview.container}>
      {((!uri && !html) || isMissing) && shouldDisplayLoading && (
        <View style={styles.loader}>
          <Loader loaderSize="large" />
        </View>
      )}
      {!!uri && !isMissing && (
        <PhoneWebView
          {...view}
          key={`page ${uri}`}
          source={{ uri }}
          supportMultipleWindows={supportMultipleWindows}
          shouldLoad={url => onShouldLoadRequest({ url })}
          onNavigationStateChange={state => {
            onHistoryChange(state);
            if (onNavigationStateChange) onNavigationStateChange(state, webviewRef);
            else onNavigationChange(state);
          }}
          onLoadStart={onLoadStart}
          onLoad={onLoad}
          onLoadEnd={onLoadEnd}
          onMessage={onMessage}
        />
      )}
      {!!html && !isMissing && (
        <PhoneWebView
          {...view}
          key={`html ${option}`}
          source={{ html }}
          shouldLoad={url => onShouldLoadRequest({ url }) && (handleShouldStartLoad?.({ url }) ?? true)}
          onNavigationStateChange={state => {
            onHistoryChange(state);
            handleNavigationChange?.(state);
          }}
          onLoad={onLoadEnd}
        />
      )}
      {!onDocumentRequest && (
        <AboutToLeaveAppModal
          onContinuePress={handleExternalLinkNavigation}
          onCancelPress={onExternalLinkNavigationConcluded}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: Colors.primaryWhite },
});
