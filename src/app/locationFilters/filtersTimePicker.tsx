export { FiltersTimePickerScreen as default } from '@/screens/location/FiltersTimePicker/FiltersTimePickerScreen';
