export { KplusEnrollmentStack as default } from '@/screens/enrollment/KplusEnrollmentStack';
