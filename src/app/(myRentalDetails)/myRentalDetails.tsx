export { MyRentalDetails as default } from '@/screens/rentals/MyRentalDetails/MyRentalDetails';
