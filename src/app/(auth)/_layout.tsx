export { AuthStack as default } from '@/screens/auth/AuthStack/AuthStack';
