export { VehicleExtras as default } from '@/screens/vehicle/VehicleExtras/VehicleExtras';
