export type { Calendar as DeviceCalendarSettings, Locale as DeviceLocale } from 'expo-localization';
