// Filled next.
import type { RefObject } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const WebViewTestID = 'KMWebView';

/** What a page shows: decides the scripts it gets. */
export type WebViewOption =
  | 'message'
  | 'faq'
  | 'kPlusEnrollment'
  | 'terms'
  | 'kPlusTermsAndConditions'
  | 'privacyPolicy'
  | 'localAddendum'
  | 'eSigTerms'
  | 'sendUsAppFeedback'
  | 'WsciPolicy'
  | 'updateTermsAndConditions'
  | 'paymentMethod'
  | 'privacyPortal';

/** A page that is about to load. */
export interface NavigationRequest {
  url: string;
}

/** The page that is loaded, or loading. */
export interface NavigationState {
  url: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewHandle {
  goBack: () => void;
  stopLoading: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebViewProps {
  /** Shows the page at this address. */
  uri?: string;
  /** Shows this HTML. Its links are not checked against the list of hosts. */
  html?: string;
  option?: WebViewOption;
  /** Loads pages of known hosts only; on when absent. */
  validateDomains?: boolean;
  /** Asked before the list of hosts; false refuses the address. */
  onShouldStartLoadWithRequest?: (url: string) => boolean;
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

export function WebView(_props: WebViewProps) {
  return null;
}
