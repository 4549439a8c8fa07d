// Filled next.
export { common } from '../en_GB/common';
