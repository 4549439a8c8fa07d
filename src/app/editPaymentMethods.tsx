export { EditPaymentMethodsScreen as default } from '@/screens/account/EditPaymentMethods/EditPaymentMethodsScreen';
