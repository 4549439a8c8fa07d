export { TermsOfUseWebViewModal as default } from '@/screens/shell/TermsOfUseWebViewModal/TermsOfUseWebViewModal';
