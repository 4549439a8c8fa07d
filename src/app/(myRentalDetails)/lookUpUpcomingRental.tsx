export { LookUpUpcomingRental as default } from '@/screens/rentals/LookUpUpcomingRental/LookUpUpcomingRental';
