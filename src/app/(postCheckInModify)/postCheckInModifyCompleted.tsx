export { CheckInCompleted as default } from '@/screens/check-in/Completed/CheckInCompleted';
