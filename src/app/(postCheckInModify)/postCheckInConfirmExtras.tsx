export { PostCheckInConfirmExtras as default } from '@/screens/check-in/Extras/CheckInConfirmExtras';
