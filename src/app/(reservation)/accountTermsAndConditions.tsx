export { AccountTermsAndConditions as default } from '@/screens/review/WebPages/AccountTermsAndConditions';
