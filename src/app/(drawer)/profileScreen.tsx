export { ProfileScreen as default } from '@/screens/account/Profile/ProfileScreen';
