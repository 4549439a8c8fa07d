export { LocationPolicyScreen as default } from '@/screens/location/LocationPolicy/LocationPolicyScreen';
