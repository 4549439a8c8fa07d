export { AppStack as default } from '@/screens/shell/AppStack/AppStack';
