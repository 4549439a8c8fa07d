export { AddPaymentMethodsScreen as default } from '@/screens/account/AddPaymentMethods/AddPaymentMethodsScreen';
