export { LocationSearch as default } from '@/screens/location/LocationSearch/LocationSearch';
