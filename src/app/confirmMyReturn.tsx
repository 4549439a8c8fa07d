export { ConfirmMyReturn as default } from '@/screens/rentals/ConfirmMyReturn/ConfirmMyReturn';
