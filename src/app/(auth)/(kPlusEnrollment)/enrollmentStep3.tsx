export { EnrollmentStep3 as default } from '@/screens/enrollment/EnrollmentStep3/EnrollmentStep3';
