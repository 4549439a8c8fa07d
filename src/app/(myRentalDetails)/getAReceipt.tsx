export { GetAReceipt as default } from '@/screens/rentals/GetAReceipt/GetAReceipt';
