export { ConsumerHealthDataWebviewModal as default } from '@/screens/settings/PolicyPages/ConsumerHealthDataWebviewModal';
