export { LocalDealsDetailsScreen as default } from '@/screens/home/deals/LocalDealsDetailsScreen/LocalDealsDetailsScreen';
