export { LocationFiltersLayout as default } from '@/screens/location/LocationFilters/LocationFiltersLayout';
