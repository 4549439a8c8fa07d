/*
 * Keeps two lists per search in the store: the ticked classes, which change with each press, and
 * the chosen ones, which change on Apply. Opening the page copies the chosen classes to the ticks,
 * then rebuilds the filters from the classes of the pickup country. Leaving it in any way clears
 * the ticks. The previous screen decides which search is meant, and all reads and writes use that
 * key.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useMemo } from 'react';

import { AnalyticsAction, CarContext, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import {
  cleanPreviewVehicleClassFilters,
  renewVehicleClassFilter,
  setActiveVehicleClassFilters,
  setPreviewVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { Filters } from '@/state/constants/filters';
import { formatUiVehicleCategories } from '@/state/formatters/vehicle-categories';
import {
  getCarClassCategoriesWithCountry,
  selectChosenCarClasses,
  selectTickedCarClasses,
} from '@/state/selectors/content';
import { selectPickupCountry } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

/** The classes to tick, for the booking's start or for the filters of the map. Only Apply makes them count. */
export function useVehicleClassFilter() {
  const { previousScreen } = useLocalRouteParams<'locationFilters/vehicle'>();
  const fromLocationFilters = previousScreen === RouteConstants.locationFilters;
  const storeKey = fromLocationFilters ? Filters.locationVehicleFilter : Filters.ldtVehicleFilter;

  const country = useAppSelector(selectPickupCountry);
  // The same list each time: the filters are built anew when it changes.
  const selectClasses = useMemo(() => getCarClassCategoriesWithCountry(country), [country]);
  const classes = useAppSelector(selectClasses);
  const chosen = useAppSelector(selectChosenCarClasses(storeKey));
  const ticked = useAppSelector(selectTickedCarClasses(storeKey));

  // Runs once, on mount, with the choice of that moment. Were it to follow later changes of the
  // choice, it could overwrite what the user has ticked since.
  const tickChosen = useEffectEvent(() => setPreviewVehicleClassFilters(storeKey, chosen));
  // First, so that a class of another country does not stay ticked.
  useEffect(() => tickChosen(), []);
  useEffect(() => {
    // The booking's filter is renewed from both entrances, the map's only when the page was opened
    // from there.
    renewVehicleClassFilter(Filters.ldtVehicleFilter, classes);
    if (fromLocationFilters) renewVehicleClassFilter(Filters.locationVehicleFilter, classes);
  }, [classes, fromLocationFilters]);

  const navigation = useNavigation();
  // Also runs when Apply goes back, so in the booking a close is tracked after the applied filter.
  const leave = useEffectEvent(() => {
    cleanPreviewVehicleClassFilters(storeKey);
    if (!fromLocationFilters) trackActionForAdobe({ action: AnalyticsAction.vhclClassGoBack });
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const onToggle = (name: string) => {
    // With Small and SUV ticked, pressing SUV leaves one other, fewer than two, so it was ticked
    // and is dropped. Pressing Large leaves both, so Large is added at the end.
    const others = ticked.filter(each => each !== name);
    const isTicked = others.length < ticked.length;
    setPreviewVehicleClassFilters(storeKey, isTicked ? others : [...ticked, name]);
  };

  const onApplyFilter = () => {
    trackActionForAdobe({
      action: AnalyticsAction.searchByVehicleApplyFilter,
      optionalContext: { [CarContext.filterCategory]: ticked.join(',') },
    });
    // Must come before going back, since leaving the page clears the ticks under this key.
    setActiveVehicleClassFilters(storeKey, ticked);
    navigateBack();
  };

  return {
    fromLocationFilters,
    vehiclesListResponse: formatUiVehicleCategories(classes),
    selectedPreviewOptions: ticked,
    onToggle,
    onApplyFilter,
  };
}
