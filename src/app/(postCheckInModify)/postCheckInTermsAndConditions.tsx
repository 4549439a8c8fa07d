export { CheckInTermsAndConditions as default } from '@/screens/check-in/Terms/CheckInTermsAndConditions';
