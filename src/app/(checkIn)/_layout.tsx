export { CheckInStack as default } from '@/screens/check-in/CheckInStack/CheckInStack';
