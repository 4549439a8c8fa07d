export { KeyFactsPolicyWebView as default } from '@/screens/review/KeyFacts/KeyFactsPolicyWebView';
