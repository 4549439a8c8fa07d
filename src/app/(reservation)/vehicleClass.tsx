export { VehicleClassScreen as default } from '@/screens/vehicle/VehicleClass/VehicleClassScreen';
