/*
 * Exercises the wheel picker and the dropdowns and date fields around it. Picker owns the open
 * flag, the chosen index and a log, so the three wheels on the page work independently. The log
 * prints under each field and makes the order of the wheel's reports and the Done press visible.
 * The date fields are drawn from fixed strings and ignore changes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { LDTPickupReturnDate } from '@/components/LDTPickupReturnDate/LDTPickupReturnDate';
import { Dropdown, Text } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';

import { Section } from '../Section';

const phoneTypes = ['Mobil', 'Privat', 'Geschäftlich'].map((label, value) => ({ label, value }));
/**
 * A long list for the wheel, running from value 0, '18 years', to value 249, '267 years'. As in
 * the other lists, the value equals the position.
 */
const ages = Array.from({ length: 250 }, (_, value) => ({ label: `${value + 18} years`, value }));
const countries = [
  'Deutschland',
  'Demokratische Republik Kongo',
  'St. Vincent und die Grenadinen',
  'Südgeorgien und die Südlichen Sandwichinseln',
  'Vereinigtes Königreich',
].map((label, value) => ({ label, value }));

/**
 * In the dates section, count fills one more string per step, in the order pickup date, return
 * date, pickup time, return time. At 0 all four are empty, at 2 both dates are set without times,
 * and at 4 everything is set.
 */
export function PickersPage() {
  return (
    <>
      <Section title="Wheels">
        <Picker title="Phone type" required options={phoneTypes} start={1} />
        <Picker title="Renter age" options={ages} start={-1} />
        <Picker title="Ausstellendes Land des Führerscheins" options={countries} start={3} />
      </Section>
      <Section title="With an error, and without a container">
        <Dropdown
          title="Abholzeit"
          label="Bitte wählen"
          errorMessage="Die Station ist zu dieser Zeit geschlossen. Bitte wählen Sie eine andere Abholzeit."
        />
        <Dropdown label="English" useExternalContainer width="100%" />
      </Section>
      <Section title="Dates and times, as they are chosen">
        {[0, 1, 2, 3, 4].map(count => (
          <LDTPickupReturnDate
            key={count}
            pickupDateString={count > 0 ? 'Wed, 1 Jul' : ''}
            returnDateString={count > 1 ? 'Fri, 3 Jul' : ''}
            pickupTimeString={count > 2 ? '10:00' : ''}
            returnTimeString={count > 3 ? '14:30' : ''}
            calendarPath={{ pathname: RouteConstants.calendar }}
            timePickerPath={{ pathname: RouteConstants.timePickerScreen }}
            setSelectedDateTimeOption={() => undefined}
          />
        ))}
      </Section>
      <Section title="Short buttons">
        <View style={{ flexDirection: 'row', gap: 16, minHeight: 48 }}>
          <Dropdown.ShortButton accessibilityLabel="Phone type" />
          <Dropdown.ShortButton open label="Geschäftlich" />
        </View>
      </Section>
    </>
  );
}

interface PickerProps {
  title: string;
  required?: boolean;
  options: { label: string; value: number }[];
  /**
   * An index into options, or -1 for nothing chosen yet.
   */
  start: number;
}

/** Tells each report of the wheel, and what Done finds chosen. */
function Picker({ title, required, options, start }: PickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // With -1, options[index] is undefined, and optional chaining then gives the dropdown an
  // undefined label instead of throwing.
  const [index, setIndex] = useState(start);
  const [log, setLog] = useState<string[]>([]);
  // The log is extended through an updater function, so several reports before the next render are
  // all kept.
  const choose = (row: number) => {
    setIndex(row);
    setLog(lines => [...lines, String(row)]);
  };
  // Logs the index of the current render. Starting at 1, a move to row 2 followed by Done leaves
  // 'Told: 2, done at 2'.
  const close = () => {
    setIsOpen(false);
    setLog(lines => [...lines, `done at ${index}`]);
  };
  return (
    <View>
      <Dropdown
        title={title}
        required={required}
        label={options[index]?.label}
        open={isOpen}
        setOpen={() => setIsOpen(true)}
        testID={title}
      />
      <Text variant="bodySm">{`Told: ${log.join(', ')}`}</Text>
      <Dropdown.WheelPickerModal
        isVisible={isOpen}
        title={title}
        onDonePress={close}
        wheelProps={{ selectedIndex: index, options, onChange: choose }}
      />
    </View>
  );
}
