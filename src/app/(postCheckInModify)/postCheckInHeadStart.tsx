export { PostCheckInHeadStart as default } from '@/screens/check-in/HeadStart/HeadStart';
