import { EMPTY_APP_TEXT, getBuilds, sizeOf } from '../builds';
import type { Row } from '../row';
import { compareStarts } from '../starts';

const unit = '× empty app';

export const rows: Row[] = [
  { name: 'first usable screen', unit, measure: compareAppStarts },
  { name: 'web bundle', unit, measure: () => compareSizes('.js') },
  { name: 'Android bundle', unit, measure: () => compareSizes('.hbc') },
];

async function compareAppStarts(): Promise<number> {
  const { own, empty } = await getBuilds();
  return compareStarts({ build: own, text: 'Continue as guest' }, { build: empty, text: EMPTY_APP_TEXT });
}

async function compareSizes(ending: string): Promise<number> {
  const { own, empty } = await getBuilds();
  return sizeOf(own, ending) / sizeOf(empty, ending);
}
