export { LocationPolicyDetailsScreen as default } from '@/screens/location/LocationPolicyDetails/LocationPolicyDetailsScreen';
