export { Calendar as default } from '@/screens/booking/Calendar/Calendar';
