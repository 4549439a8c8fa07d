export { AboutPoints as default } from '@/screens/loyalty/AboutPoints/AboutPoints';
