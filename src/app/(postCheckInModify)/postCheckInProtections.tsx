export { Protections as default } from '@/screens/check-in/Protections/Protections';
