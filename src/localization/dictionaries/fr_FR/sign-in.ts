// Filled next.
export { signIn } from '../en_GB/sign-in';
