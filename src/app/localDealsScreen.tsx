export { LocalDealsScreen as default } from '@/screens/home/deals/LocalDealsScreen/LocalDealsScreen';
