import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { formatWeekdayAndDate, formatMilitaryTime } from '@/foundation/dates';
import { tx } from '@/localization';
import { selectFilterPickupDate, selectFilterReturnDate } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

/** What a search says of a branch on the day that it was asked for. Links can leave out any part. */
export interface AskedValidity {
  validityType?: string;
  locationHours?: { STANDARD?: { hours?: { open?: string; close?: string }[] } };
}

interface AskedHoursProps {
  pickup?: AskedValidity;
  dropoff?: AskedValidity;
}

/** When a branch is open on the two days of the map's filter. */
export function AskedHours({ pickup, dropoff }: AskedHoursProps) {
  const lines = [
    describe(useAppSelector(selectFilterPickupDate), pickup),
    describe(useAppSelector(selectFilterReturnDate), dropoff),
  ];
  return lines.map(
    (line, index) =>
      line && (
        <Text key={index} variant="bodySm" color={Colors.primaryWhite}>
          {line}
        </Text>
      ),
  );
}

function describe(date: string, validity?: AskedValidity): string {
  const [hours] = validity?.locationHours?.STANDARD?.hours ?? [];
  const isClosed = validity?.validityType === 'INVALID_ALL_DAY';
  if (!isClosed && !hours) return '';
  const day = date && formatWeekdayAndDate(date);
  const times = [hours?.open, hours?.close].map(time => (time ? formatMilitaryTime(time) : ''));
  return [day, isClosed ? tx('location_details_hours_closed') : times.join(' - ')].filter(Boolean).join(': ');
}
