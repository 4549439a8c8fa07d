export { WebViewModal as default } from '@/screens/shell/WebViewModal/WebViewModal';
