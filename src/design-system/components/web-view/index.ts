export { ModalWebView } from './ModalWebView';
export type { NavigationRequest } from './useKMWebView';
export { WebView, WebViewTestID } from './WebView';
export type { WebViewProps } from './WebView';
