export { RedeemPointsScreen as default } from '@/screens/vehicle/RedeemPoints/RedeemPointsScreen';
