export { TermsAndPolicies as default } from '@/screens/settings/TermsAndPolicies/TermsAndPolicies';
