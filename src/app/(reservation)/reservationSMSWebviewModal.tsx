export { ReservationWebViewModal as default } from '@/screens/review/WebPages/ReservationWebViewModal';
