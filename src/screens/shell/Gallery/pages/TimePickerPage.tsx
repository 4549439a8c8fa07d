/*
 * Runs the app's time picker on made-up data. A press on an example writes a branch, its opening
 * hours and a reservation into the global store, then remembers the title, which mounts the
 * picker. The picker gets nothing but the header as a prop, so the example reaches it through the
 * store. The line under the buttons reads the chosen times back from there. Nothing here restores
 * what the store held before.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { actions } from '@/client-library';
import type { DayHours } from '@/client-library/records';
import { TimePicker } from '@/components/TimePicker';
import { Screen, Text, TextButton } from '@/design-system';
import { addToDate, getPhoneClock } from '@/foundation/dates';
import type { DateTimeField } from '@/state/app-ui-state';
import { globalDispatch } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectPickupDateTimeStrings, selectReturnDateTimeStrings } from '@/state/selectors/initiate';
import { setIsModifyReturn, setNewReturnDate } from '@/state/slices/account';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

const BRANCH = 'gallery';

const open = (from: string, to: string): DayHours => ({
  closed: false,
  open24Hours: false,
  hours: [{ open: from, close: to }],
});
const always: DayHours = { closed: false, open24Hours: true, hours: [] };

/**
 * The two names in capitals are keys of the stored hours as well, since `fillIn` passes them on
 * unchanged.
 */
interface Example {
  field: DateTimeField;
  STANDARD: DayHours;
  DROP?: DayHours;
  daysAhead?: number;
  /** Changes the return of a rental that ends at this time at the latest. */
  latestReturn?: string;
}

const examples: Record<string, Example> = {
  'Pick-up today': { field: 'pickupTime', STANDARD: open('08:00', '18:00'), daysAhead: 0 },
  'Closes at noon': { field: 'pickupTime', STANDARD: open('07:00', '12:00') },
  Return: { field: 'returnTime', STANDARD: open('08:00', '18:00') },
  'After hours': { field: 'returnTime', STANDARD: open('08:00', '18:00'), DROP: always },
  'Modified return': { field: 'returnTime', STANDARD: open('08:00', '18:00'), latestReturn: '14:00' },
};

/**
 * `hours` gathers whatever isn't picked out by name, here STANDARD and, if given, DROP. A field
 * added to Example would end up among the stored hours too, unless it is picked out here.
 */
function fillIn({ field, daysAhead = 1, latestReturn, ...hours }: Example): void {
  // Counted from the phone's clock: 0 gives today, and the default of 1 gives tomorrow, where no
  // opening time has passed yet.
  const date = addToDate(getPhoneClock(), { amount: daysAhead, unit: 'day' }).format('YYYY-MM-DD');
  const put = (path: Parameters<typeof actions.setNuviState>[0], value: unknown) =>
    globalDispatch(actions.setNuviState<unknown>(path, value));
  put(below(key('nuvi.solr.hours'), BRANCH), { data: { [date]: hours } });
  put(below(key('nuvi.tovo.location.by_id'), BRANCH), {
    location: {
      name: 'Northport Airport',
      time_zone_id: 'Europe/London',
      policies: [
        { code: 'AFHR', policy_text: '<p>Park in row <b>A</b>.</p> <p>Drop the key in the box.</p>' },
      ],
    },
  });
  // Both times consist of the date and a bare T, so the rental starts with a day but without an
  // hour.
  put(key('nuvi.ui.reservations.initiate'), {
    pickup_location_id: BRANCH,
    pickup_time: `${date}T`,
    return_time: `${date}T`,
  });
  // A latestReturn of '14:00' gives the date followed by T14:00:00Z. Without one the limit is
  // undefined.
  put(key('nuvi.session.rental.ticket'), {
    return_location: { id: BRANCH },
    farthest_allowed_return_time: latestReturn && `${date}T${latestReturn}:00Z`,
  });
  // Written for every example, also as false, so that "Modified return" doesn't carry over to the
  // one chosen next.
  setIsModifyReturn(!!latestReturn);
  setNewReturnDate(date);
  setSelectedDateTimeOption(field);
}

/** Each example opens the picker anew. */
export function TimePickerPage({ header }: { header: ReactNode }) {
  // Empty means that no example was chosen yet, so no example may have an empty title.
  const [name, setName] = useState('');
  const [, , pickup] = useAppSelector(selectPickupDateTimeStrings);
  const [, , dropOff] = useAppSelector(selectReturnDateTimeStrings);
  const fields = (
    <>
      {header}
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {Object.entries(examples).map(([title, example]) => (
          <TextButton
            key={title}
            title={title}
            textSize="small"
            onPress={() => {
              // The store is filled before the title changes, because the new title mounts the
              // picker, which then finds its data at the first render.
              fillIn(example);
              setName(title);
            }}
          />
        ))}
      </View>
      <Text variant="bodySm">{`${name}: ${pickup} to ${dropOff}`}</Text>
    </>
  );
  // Another title is another key, so React drops the old picker along with its state. Pressing the
  // same example again refills the store but keeps the picker that is mounted.
  return name === '' ? <Screen header={fields} /> : <TimePicker key={name} header={fields} />;
}
