export { CheckInConfirmExtras as default } from '@/screens/check-in/Extras/CheckInConfirmExtras';
