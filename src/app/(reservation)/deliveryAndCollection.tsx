export { DeliveryCollectionDetailsScreen as default } from '@/screens/review/DeliveryAndCollection/DeliveryCollectionDetailsScreen';
