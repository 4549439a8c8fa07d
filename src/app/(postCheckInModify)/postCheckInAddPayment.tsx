export { PostCheckInAddPayment as default } from '@/screens/check-in/AddPayment/CheckInAddPayment';
