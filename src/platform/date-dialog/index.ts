import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { toDate, toDay } from './calendar-day';

/**
 * Lets the user choose a day in the phone's own dialog, which opens on the given one, or on today. Days are
 * "YYYY-MM-DD"; undefined when the user has chosen none.
 */
export const pickDay = (day = ''): Promise<string | undefined> =>
  new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: toDate(day),
      timeZoneName: 'GMT',
      onValueChange: (_event, date) => resolve(toDay(date)),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );
