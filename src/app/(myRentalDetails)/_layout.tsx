export { MyRentalDetailsStack as default } from '@/screens/rentals/MyRentalDetails/MyRentalDetailsStack';
