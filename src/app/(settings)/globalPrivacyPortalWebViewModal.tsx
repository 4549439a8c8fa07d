export { GlobalPrivacyWebviewModal as default } from '@/screens/settings/PolicyPages/GlobalPrivacyWebviewModal';
