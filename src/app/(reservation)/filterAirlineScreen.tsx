export { FilterAirlineScreen as default } from '@/screens/review/FilterAirline/FilterAirlineScreen';
