export { EnrollmentStep1 as default } from '@/screens/enrollment/EnrollmentStep1/EnrollmentStep1';
