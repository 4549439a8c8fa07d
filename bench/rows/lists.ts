/*
 * Counts late frames of the list that a dropdown opens, with 250 entries and nothing else on the
 * screen. `open` first clicks the icon, because the entries aren't there to wait for until then,
 * and is done once the first entry shows.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'late frames of a long list, at a quarter speed', unit: '%', goal: 5, measure: measureList },
];

const SCREEN = `
  import { DropdownInput } from '@/design-system/components/dropdown-input';
  import { ThemeProvider } from '@/design-system/theme';

  const countries = Array.from({ length: 250 }, (_, value) => ({ label: 'Country ' + value, value }));
  export default () => (
    <ThemeProvider>
      <DropdownInput items={countries} onSelectItem={() => {}} label="Country" />
    </ThemeProvider>
  );`;

async function measureList(): Promise<number> {
  return countLateFrames(await buildSmallApp('list', SCREEN), {
    open: async page => {
      await page.getByTestId('DropdownInput_ToggleIcon').click();
      await page.getByText('Country 0').waitFor();
    },
    // Near the end of the list, which is 200 high and hangs from the field.
    y: 250,
  });
}
