export { ModifyCheckInStack as default } from '@/screens/check-in/CheckInStack/CheckInStack';
