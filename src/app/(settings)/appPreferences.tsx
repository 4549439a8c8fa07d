export { AppPreferences as default } from '@/screens/settings/AppPreferences/AppPreferences';
