export { VehicleFilters as default } from '@/screens/vehicle/VehicleFilters/VehicleFilters';
