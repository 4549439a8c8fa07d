export { PostCheckInConfirmReservation as default } from '@/screens/check-in/ConfirmReservation/ConfirmReservationDetails';
