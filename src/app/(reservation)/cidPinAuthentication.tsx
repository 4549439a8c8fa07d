export { CidPinAuthentication as default } from '@/screens/booking/CidPinAuthentication/CidPinAuthentication';
