export { PrepayPolicies as default } from '@/screens/review/WebPages/PrepayPolicies';
