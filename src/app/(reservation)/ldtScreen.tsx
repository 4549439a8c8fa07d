export { LDTScreen as default } from '@/screens/booking/LDTScreen/LDTScreen';
