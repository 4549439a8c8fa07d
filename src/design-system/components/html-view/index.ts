export { addStyleForKWebView, HtmlTag } from './html';
export { KWebView } from './KWebView';
