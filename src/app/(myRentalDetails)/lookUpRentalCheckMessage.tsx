export { CheckMessage as default } from '@/screens/rentals/CheckMessage/CheckMessage';
