export { SearchForProfile as default } from '@/screens/check-in/SearchForProfile/SearchForProfile';
