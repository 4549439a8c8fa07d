export { Error as default } from '@/screens/shell/Error/Error';
