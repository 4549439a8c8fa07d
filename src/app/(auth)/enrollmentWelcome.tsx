export { EnrollmentWelcome as default } from '@/screens/enrollment/EnrollmentWelcome/EnrollmentWelcome';
