// Filled next.
export { account } from '../en_GB/account';
