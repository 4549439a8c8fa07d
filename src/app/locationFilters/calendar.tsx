export { FiltersCalendar as default } from '@/screens/location/FiltersCalendar/FiltersCalendar';
