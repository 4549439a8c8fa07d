/** Which field of a booking is being filled in. */
export const DateTimeOption = {
  pickupDate: 'pickupDate',
  returnDate: 'returnDate',
  pickupTime: 'pickupTime',
  returnTime: 'returnTime',
} as const;

/** Of a row, and of the window that shows the chosen one. */
export const ITEM_HEIGHT = 50;
/** Half hours of a day. */
export const AVAILABLE_TIME_SLOT = 48;
export const HALF_HOUR_MINUTES = 30;
/** Milliseconds between two looks at where a list stands. */
export const SCROLL_EVENT_THROTTLE = 16;
/** Where a hidden banner rests, counted from the bottom of the picker: out of sight also in large text. */
export const BANNER_HEIGHT = -500;

export const TimePickerTestIDs = {
  timePickerListsWrapper: 'timePickerListsWrapper',
  foregroundList: 'foregroundList',
  backgroundList: 'backgroundList',
  scrollerList: 'scrollerList',
  timePickerList: 'timePickerList',
  timePickerListItem: 'timePickerListItem',
  afterHourReturnPolicyModal: 'afterHourReturnPolicyModal',
  timePickerContinueButton: 'timePickerContinueButton',
} as const;
