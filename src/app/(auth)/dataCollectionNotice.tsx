export { DataCollectionNotice as default } from '@/screens/auth/DataCollectionNotice/DataCollectionNotice';
