export { EditBillingNumber as default } from '@/screens/account/EditBillingNumber/EditBillingNumber';
