export { MyRentals as default } from '@/screens/rentals/MyRentals/MyRentals';
