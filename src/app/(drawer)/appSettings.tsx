export { AppSettings as default } from '@/screens/home/AppSettings/AppSettings';
