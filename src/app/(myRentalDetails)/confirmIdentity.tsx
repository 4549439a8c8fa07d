export { ConfirmIdentity as default } from '@/screens/rentals/ConfirmIdentity/ConfirmIdentity';
