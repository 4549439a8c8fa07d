export { PassengerVanRentalTerms as default } from '@/screens/review/WebPages/PassengerVanRentalTerms';
