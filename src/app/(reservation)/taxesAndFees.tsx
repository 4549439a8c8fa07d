export { TaxesAndFeesScreen as default } from '@/screens/review/TaxesAndFees/TaxesAndFeesScreen';
