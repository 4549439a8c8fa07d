export { ModalWebView } from './ModalWebView';
export type { ModalWebViewProps } from './ModalWebView';
export { WebView, WebViewTestID } from './WebView';
export type {
  NavigationRequest,
  NavigationState,
  WebViewHandle,
  WebViewOption,
  WebViewProps,
} from './WebView';
