export { Onboarding as default } from '@/screens/shell/Onboarding/Onboarding';
