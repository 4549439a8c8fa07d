/*
 * Draws the bar above the map, from the line that names the active filters down to the optional
 * one-way checkbox. What it shows is read from the store through selectors, and changes go back
 * through `setOneWayFilter` or the date and time handlers, so the component holds no state of its
 * own. `isOneWayReturn` picks which filters and car classes are read, and each date or time
 * handler gets it too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { OneWayCheckbox } from '@/components/OneWay/OneWayCheckbox';
import { IconButton, Text, TextButton } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { formatTimeString } from '@/foundation/dates';
import { tx } from '@/localization';
import {
  selectFilterPickupDateFormatted,
  selectFilterReturnDateFormatted,
  selectOneWayFilter,
} from '@/state/selectors/app-ui';
import { selectMapCarClasses, selectMapFilters } from '@/state/selectors/filtered-locations';
import { setOneWayFilter } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import {
  handlePickUpDatePress,
  handlePickUpTimePress,
  handleReturnDatePress,
  handleReturnTimePress,
} from '../LocationFilters/location-filter-dates';
import { DateTimeButton } from './DateTimeButton';
import { nameFilters } from './name-filters';

/**
 * Ids of the two kinds of row buttons do not appear together: `pickupButton` and `returnButton`
 * belong to rows without any date or time, the date button ids to rows with one.
 */
export const mapFilterTestIds = {
  section: 'mapFilterSection',
  icon: 'mapFilterIcon',
  pickupButton: 'mapFilterPickupBtn',
  returnButton: 'mapFilterReturnBtn',
  pickupDateButton: 'pickupDateButton',
  returnDateButton: 'returnDateButton',
} as const;

interface MapFilterProps {
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
  /** Opens the filters. */
  onPressFilterButton: () => void;
  /**
   * Decides only whether the box is drawn. The one-way filter in the store stays as it is and is
   * still named in the line of filters.
   */
  showOneWayCheckbox: boolean;
  /** Explains one-way trips. */
  onOneWayInfoIconPress: () => void;
}

/** Says above the map what it looks for, and leads to its filters. */
export function MapFilter({
  isOneWayReturn,
  onPressFilterButton,
  showOneWayCheckbox,
  onOneWayInfoIconPress,
}: MapFilterProps) {
  const filters = useAppSelector(selectMapFilters(isOneWayReturn));
  const isOneWay = useAppSelector(selectOneWayFilter);
  const carClasses = useAppSelector(selectMapCarClasses(isOneWayReturn));
  const pickupDate = useAppSelector(selectFilterPickupDateFormatted);
  const returnDate = useAppSelector(selectFilterReturnDateFormatted);
  // The defaults replace a missing time with an empty string, so the check below and
  // `formatTimeString` get a string either way.
  const { pickupTime = '', returnTime = '' } = filters;
  // One value is enough to switch both rows. With only a return date set, the pick-up row offers
  // any day and no time, while the return row shows its date and any time.
  const isTimed = Boolean(pickupDate || returnDate || pickupTime || returnTime);
  // Dates and times are not among these names, so a map filtered by a date alone gets an empty
  // list and no summary line.
  const names = nameFilters({ filters, carClasses, isOneWay, isOneWayReturn });

  const toggleOneWay = () => {
    // `isOneWay` still holds the value from before the press, so ticking the box is tracked and
    // unticking is not.
    if (!isOneWay) trackActionForAdobe({ action: AnalyticsAction.locResultsOneWayCheckMark });
    setOneWayFilter(!isOneWay);
  };
  const pickup = tx('mapview_pickup_date_time');
  const dropOff = tx('mapview_return_date_time');
  // Fills a row while nothing is timed, and opens the filters as a whole instead of a single
  // picker. Both rows show the same title, so the row's label is passed as the accessibility name
  // to tell them apart.
  const selectDateTime = (name: string, testID: string) => (
    <TextButton
      accessibilityName={name}
      title={tx('mapview_select_date_time_cta')}
      textSize="medium"
      style={styles.selectDateTime}
      onPress={onPressFilterButton}
      testID={testID}
    />
  );

  return (
    <SectionContainer
      title={tx(isOneWayReturn ? 'mapview_return_location_section' : 'mapview_pickup_location_section')}
      titleTextProps={{ variant: 'allCaps' }}
      customContainerStyle={styles.title}
      testId={mapFilterTestIds.section}
    >
      <View style={styles.bar}>
        <View style={styles.filters}>
          {names.length > 0 && (
            <Text variant="bodySmBold" maxLines={1} flexStyle={styles.names}>
              {`${tx('locations_filter_banner_title')} ${names.join(', ')}`}
            </Text>
          )}
          <Line label={pickup}>
            {isTimed ? (
              <DateTimeButton
                name={pickup}
                date={pickupDate}
                time={formatTimeString(pickupTime)}
                onPressDate={() => handlePickUpDatePress(isOneWayReturn)}
                onPressTime={() => handlePickUpTimePress(isOneWayReturn)}
                testID={mapFilterTestIds.pickupDateButton}
              />
            ) : (
              selectDateTime(pickup, mapFilterTestIds.pickupButton)
            )}
          </Line>
          <Line label={dropOff}>
            {isTimed ? (
              <DateTimeButton
                name={dropOff}
                date={returnDate}
                time={formatTimeString(returnTime)}
                onPressDate={() => handleReturnDatePress(isOneWayReturn)}
                onPressTime={() => handleReturnTimePress(isOneWayReturn)}
                testID={mapFilterTestIds.returnDateButton}
              />
            ) : (
              selectDateTime(dropOff, mapFilterTestIds.returnButton)
            )}
          </Line>
        </View>
        <IconButton
          name="filter3"
          size={IconSize.large}
          color={Colors.primary1}
          buttonAccessibilityLabel={tx(
            isOneWayReturn ? 'return_location_filter_title' : 'filter_view_navigation_title',
          )}
          viewStyle={styles.icon}
          onPress={onPressFilterButton}
          testID={mapFilterTestIds.icon}
        />
      </View>
      {showOneWayCheckbox && (
        <OneWayCheckbox isChecked={isOneWay} onChange={toggleOneWay} onIconPress={onOneWayInfoIconPress} />
      )}
    </SectionContainer>
  );
}

/**
 * The label is marked as unimportant for accessibility, since the buttons placed beside it get the
 * same text as their accessibility name.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text importantForAccessibility="no" variant="bodySm" flexStyle={styles.label}>
      {label}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: { paddingVertical: Padding.nano },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: Padding.xxSmall },
  filters: { flex: 1 },
  names: { paddingTop: Padding.nano },
  // Large letters bring the date below its label.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // Both dates begin below each other.
  label: { flexShrink: 0, minWidth: '22%' },
  selectDateTime: { flexShrink: 1, justifyContent: 'center', minHeight: 40, paddingHorizontal: Spacing.nano },
  icon: { padding: Padding.xxSmall },
});
