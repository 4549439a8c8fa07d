export { PostCheckInModifyCompleted as default } from '@/screens/check-in/Completed/CheckInCompleted';
