export { PostCheckInTermsAndConditions as default } from '@/screens/check-in/Terms/CheckInTermsAndConditions';
