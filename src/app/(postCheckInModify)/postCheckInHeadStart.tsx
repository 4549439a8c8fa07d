export { HeadStart as default } from '@/screens/check-in/HeadStart/HeadStart';
