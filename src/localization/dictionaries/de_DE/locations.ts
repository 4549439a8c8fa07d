// Filled next.
export { locations } from '../en_GB/locations';
