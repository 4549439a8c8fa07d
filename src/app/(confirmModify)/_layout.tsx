export { ConfirmModifyStack as default } from '@/screens/rentals/ModifyReturn/ConfirmModifyStack';
