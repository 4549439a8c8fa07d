export { LookUpPastRental as default } from '@/screens/rentals/LookUpPastRental/LookUpPastRental';
