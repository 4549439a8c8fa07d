/*
 * Lists the opening times of a branch, one row for each day that listWeekHours picks from the
 * given hours. Each row asks listOpeningTimes for its lines, and today's row is set in bold with a
 * word in place of the date.
 */
import { View } from 'react-native';

import type { Branch, OpeningDay } from '@/client-library/records';
import { Text } from '@/design-system';
import { formatWeekdayAndDate } from '@/foundation/dates';
import { useToday } from '@/hooks/useToday';
import { tx } from '@/localization';
import { DetailsSection } from './DetailsSection';
import { listOpeningTimes, listWeekHours } from './location-hours';
import { locationHourDetailsTestID, styles } from './styles';

interface LocationHoursProps {
  /**
   * When absent, listWeekHours falls back to an empty list, so the title stands without rows.
   */
  locationHours?: Branch['hours'];
}

/** When the branch is open in the week that begins today. */
export function LocationHours({ locationHours }: LocationHoursProps) {
  // Compared as text with the date of each day, so both must be written alike, as in 2026-12-28.
  const today = useToday();
  return (
    <DetailsSection title={tx('location_details_hours_header')}>
      <View style={styles.days}>
        {listWeekHours(today, locationHours).map(day => (
          <LocationHourDetails key={day.date} hours={day} isToday={day.date === today} />
        ))}
      </View>
    </DetailsSection>
  );
}

interface LocationHourDetailsProps {
  hours: OpeningDay;
  isToday: boolean;
}

/**
 * The row is one accessible element, so a screen reader reads day and hours together.
 */
function LocationHourDetails({ hours, isToday }: LocationHourDetailsProps) {
  const variant = isToday ? 'bodyBold' : 'body';
  return (
    <View accessible style={styles.day}>
      <Text variant={variant}>
        {isToday ? tx('location_details_today') : formatWeekdayAndDate(hours.date, true)}
      </Text>
      <View style={styles.hours}>
        {listOpeningTimes(hours).map(line => (
          <Text key={line} variant={variant} testID={locationHourDetailsTestID.locationOpenClosedHours}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}
