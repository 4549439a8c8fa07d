export { ReviewAndReserve as default } from '@/screens/review/ReviewAndReserve/ReviewAndReserve';
