export { ErrorBoundary, Root as default, unstable_settings } from '@/screens/shell/Root/Root';
