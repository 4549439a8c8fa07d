export { VehicleClassDetailsScreen as default } from '@/screens/vehicle/VehicleClassDetails/VehicleClassDetailsScreen';
