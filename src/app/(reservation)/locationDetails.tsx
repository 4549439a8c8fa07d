export { default } from '@/app/(checkIn)/checkInLocationDetails';
