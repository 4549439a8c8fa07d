export { redirectPhonePath as redirectSystemPath } from '@/navigation/launch-link';
