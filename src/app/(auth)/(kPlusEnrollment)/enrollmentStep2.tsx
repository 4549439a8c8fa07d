export { EnrollmentStep2 as default } from '@/screens/enrollment/EnrollmentStep2/EnrollmentStep2';
