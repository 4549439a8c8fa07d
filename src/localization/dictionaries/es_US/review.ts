// Filled next.
export { review } from '../en_GB/review';
