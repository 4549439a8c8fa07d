export { EnrollmentCombined as default } from '@/screens/enrollment/EnrollmentCombined/EnrollmentCombined';
