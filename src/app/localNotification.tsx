export { LocalNotification as default } from '@/screens/rentals/LocalNotification/LocalNotification';
