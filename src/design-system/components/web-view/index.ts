export type { NavigationState, WebViewHandle } from '@/platform/web-view';
export { ModalWebView } from './ModalWebView';
export type { ModalWebViewProps } from './ModalWebView';
export type { NavigationRequest } from './useKMWebView';
export { WebView, WebViewTestID } from './WebView';
export type { WebViewProps } from './WebView';
