export { addStyleForKWebView, HtmlTag } from './html';
export type { HtmlTagName } from './html';
export { KWebView } from './KWebView';
export type { KWebViewProps } from './KWebView';
