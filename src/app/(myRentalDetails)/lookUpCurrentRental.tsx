export { LookUpCurrentRental as default } from '@/screens/rentals/LookUpCurrentRental/LookUpCurrentRental';
