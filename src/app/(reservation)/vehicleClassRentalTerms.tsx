export { VehicleClassRentalTerms as default } from '@/screens/vehicle/VehicleClassRentalTerms/VehicleClassRentalTerms';
