/*
 * Counts late frames of the dropdown's wheel by itself, with 250 options and no dropdown around
 * it. The wheel is there from the start, so `open` only waits for its first option.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'late frames of a wheel, at a quarter speed', unit: '%', goal: 5, measure: () => measureWheel() },
];

const SCREEN = `
  import { Wheel } from '@/design-system/components/dropdown';

  const options = Array.from({ length: 250 }, (_, value) => ({ label: 'Country ' + value, value }));
  export default () => <Wheel options={options} />;`;

const measureWheel = async () =>
  countLateFrames(await buildSmallApp('wheel', SCREEN), {
    open: page => page.getByText('Country 0').waitFor(),
    y: 180,
  });
