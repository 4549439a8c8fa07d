export { TimePickerScreen as default } from '@/screens/booking/TimePickerScreen/TimePickerScreen';
