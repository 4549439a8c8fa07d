export { VehicleClassFilter as default } from '@/screens/booking/VehicleClassFilter/VehicleClassFilter';
