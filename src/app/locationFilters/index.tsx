export { LocationFiltersScreen as default } from '@/screens/location/LocationFilters/LocationFiltersScreen';
