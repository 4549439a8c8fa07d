export { ConfirmDriverDetails as default } from '@/screens/check-in/ConfirmDriverDetails/ConfirmDriverDetails';
