import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** A page by its address, or HTML, of which no scripts run. Another page needs a view of its own: give it a key. */
  source: { uri: string } | { html: string };
  /**
   * Judges each address that the page asks for, by a link, a form, a script or a new window; false refuses it. The
   * source itself and steps back are not asked about. New windows open in the same view.
   */
  shouldLoad?: (url: string) => boolean;
  /** False when the phone itself shall show new windows in this view; on when absent. */
  supportMultipleWindows?: boolean;
  /** Hears of each load twice, at its start and its end. */
  onNavigationStateChange?: (state: NavigationState) => void;
  onLoadStart?: () => void;
  /** A page has loaded. */
  onLoad?: () => void;
  /** A load has ended, also one that failed. */
  onLoadEnd?: () => void;
  /** A page did not come. Of a load that was stopped nobody hears. */
  onError?: () => void;
  /** The phone has ended the page, as it does while people look into other apps. Only a new view shows it again. */
  onGone?: () => void;
  /** Hears what the page posts through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** Shows an indicator until the first load has ended. */
  startInLoadingState?: boolean;
  scrollEnabled?: boolean;
  /** Lets the page scroll inside a scroll view. */
  nestedScrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
}

export interface NavigationState {
  url: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewHandle {
  /** Shows the page before this one, if there was any. */
  goBack: () => void;
  stopLoading: () => void;
  /** Runs a script in the page. */
  injectJavaScript: (script: string) => void;
}
