export { ChangePasswordScreen as default } from '@/screens/account/ChangePassword/ChangePasswordScreen';
