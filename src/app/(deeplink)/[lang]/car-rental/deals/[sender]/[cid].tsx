export { DealsDeepLinkHandler as default } from '@/screens/shell/deep-links/DealsDeepLinkHandler';
