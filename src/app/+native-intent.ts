export { redirectSystemPath } from '@/navigation/launch-link';
