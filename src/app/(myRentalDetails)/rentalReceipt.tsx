export { RentalReceipt as default } from '@/screens/rentals/RentalReceipt/RentalReceipt';
