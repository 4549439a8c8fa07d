// Filled next.
export { checkIn } from '../en_GB/check-in';
