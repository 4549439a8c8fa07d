// Filled next.
export { rentals } from '../en_GB/rentals';
