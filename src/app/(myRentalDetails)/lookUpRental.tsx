export { LookUpRental as default } from '@/screens/rentals/LookUpRental/LookUpRental';
