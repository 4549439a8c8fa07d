export { default } from '@/app/(reservation)/filterByVehicleClass';
