export { PostCheckInProtections as default } from '@/screens/check-in/Protections/Protections';
