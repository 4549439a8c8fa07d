import { getMissingTimeToasts, TimeWheel } from '@/components/TimePicker';
import { Button, Screen } from '@/design-system';
import { tx } from '@/localization';
import { FilterDatesHeader } from '../LocationFilters/FilterDatesHeader';
import { useFiltersTimePickerScreen } from './useFiltersTimePickerScreen';

/** Chooses the times for which the map shows branches. */
export function FiltersTimePickerScreen() {
  const { data, wheel, isReturning, onContinueClicked } = useFiltersTimePickerScreen();
  return (
    <Screen
      scrolls={false}
      header={<FilterDatesHeader page="time" />}
      footer={
        <Button
          // For each of the two times another button, so that a double tap doesn't take both.
          key={String(isReturning)}
          label={tx('reservation_calendar_continue')}
          width="100%"
          onPress={onContinueClicked}
        />
      }
      toasts={getMissingTimeToasts()}
    >
      <TimeWheel data={data} isReturning={isReturning} {...wheel} />
    </Screen>
  );
}
