export { CheckInAddPayment as default } from '@/screens/check-in/AddPayment/CheckInAddPayment';
