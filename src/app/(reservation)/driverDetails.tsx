export { DriverDetails as default } from '@/screens/review/DriverDetails/DriverDetails';
