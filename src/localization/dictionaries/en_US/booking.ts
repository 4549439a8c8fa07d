// Filled next.
export { booking } from '../en_GB/booking';
