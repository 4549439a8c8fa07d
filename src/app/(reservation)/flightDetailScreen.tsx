export { FlightDetailScreen as default } from '@/screens/review/FlightDetail/FlightDetailScreen';
