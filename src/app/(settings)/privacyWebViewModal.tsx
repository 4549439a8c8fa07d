export { PrivacyWebviewModal as default } from '@/screens/settings/PolicyPages/PrivacyWebviewModal';
