// Filled next.
export { home } from '../en_GB/home';
