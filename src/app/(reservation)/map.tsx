export { MapScreen as default } from '@/screens/location/Map/MapScreen';
