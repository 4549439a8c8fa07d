export {
  AVAILABLE_TIME_SLOT,
  BANNER_HEIGHT,
  DateTimeOption,
  HALF_HOUR_MINUTES,
  ITEM_HEIGHT,
  SCROLL_EVENT_THROTTLE,
  TimePickerTestIDs,
} from './constants';
export { getMissingTimeToasts } from './missing-time-toasts';
export { SlotNote } from './ReturnHoursDescription';
export { timePickerStyles } from './styles';
export { TimePicker } from './TimePicker';
export { TimePickerItem } from './TimePickerItem';
export { TimePickerList } from './TimePickerList';
export { getSlotIndex, listHalfHours, TimeSlotMode } from './time-slots';
export type { TimeSlotItem } from './time-slots';
export { TimeWheel } from './TimeWheel';
export { useBranchDay } from './useBranchDay';
export { useTimeWheel } from './useTimeWheel';
