export { UniversalHandler as default } from '@/screens/shell/deep-links/UniversalHandler';
