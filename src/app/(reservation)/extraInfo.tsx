export { ExtraInfo as default } from '@/screens/review/ExtraInfo/ExtraInfo';
