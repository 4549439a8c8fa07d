export { DeeplinkHandler as default } from '@/screens/shell/deep-links/DeeplinkHandler';
