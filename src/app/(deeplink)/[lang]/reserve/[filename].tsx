export { ReserveDeeplinkHandler as default } from '@/screens/shell/deep-links/ReserveDeeplinkHandler';
