export { Biometrics as default } from '@/screens/auth/Biometrics/Biometrics';
