export { StartAnotherReservation as default } from '@/screens/confirmation/StartAnotherReservation/StartAnotherReservation';
