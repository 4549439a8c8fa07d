/*
 * Draws a checkbox for each kind of branch on offer and keeps no ticks itself: a press sends the
 * name up, and the new state comes back down in selected.
 */
import { Checkbox } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { locationTypes, type FilterTick } from './constants';
import { styles } from './styles';

interface LocationTypeSectionProps {
  selected: Record<FilterTick, boolean>;
  toggleCheckbox: (name: FilterTick) => void;
  /** Branches for vans and trucks can be looked for. */
  isTruckMapFilterEnabled: boolean;
}

/** The kinds of branches. Without a tick all of them count. */
export function LocationTypeSection({
  selected,
  toggleCheckbox,
  isTruckMapFilterEnabled,
}: LocationTypeSectionProps) {
  // Filtered before drawing, so that the last row is judged by what is shown. Without trucks five
  // of the six kinds remain, and the row with index 4 goes without the rowAbove style.
  const types = locationTypes.filter(({ name }) => name !== 'truckSelected' || isTruckMapFilterEnabled);
  return (
    <ReservationSection title={tx('location_filter_location_type_header_title')}>
      {types.map(({ name, title, icon, testID }, index) => (
        <Checkbox
          key={name}
          title={tx(title)}
          status={selected[name] ? 'checked' : 'unchecked'}
          onPress={() => toggleCheckbox(name)}
          rightIconName={icon}
          style={[styles.row, index < types.length - 1 && styles.rowAbove]}
          testID={testID}
        />
      ))}
    </ReservationSection>
  );
}
