export { AddDriverDetails as default } from '@/screens/check-in/AddDriverDetails/AddDriverDetails';
