export { PrivacyOptions as default } from '@/screens/settings/PrivacyOptions/PrivacyOptions';
