export { SupportContact as default } from '@/screens/account/SupportContact/SupportContact';
