export { CheckInStart as default } from '@/screens/check-in/Start/CheckInStart';
