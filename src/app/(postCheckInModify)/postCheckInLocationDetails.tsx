export { LocationDetails as default } from '@/screens/location/LocationDetails/LocationDetails';
