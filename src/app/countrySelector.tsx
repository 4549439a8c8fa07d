export { CountrySelector as default } from '@/screens/settings/CountrySelector/CountrySelector';
