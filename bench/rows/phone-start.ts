/*
 * Compares the first page of the app with that of an empty app, without a browser. It bundles the
 * code of both and hands the two results to a script in a separate Node process.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { buildCode } from '../../phone/bundle';
import { EMPTY_SCREEN, FOLDER, writeSmallApp } from '../builds';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'first page on a phone', unit: '× empty app', goal: 2, measure: compareFirstPage },
];

/** The phone's engine interprets code that was compiled beforehand. */
const LIKE_THE_PHONE = ['--no-opt', '--no-sparkplug', '--regexp-interpret-all', '--no-flush-bytecode'];
/** Otherwise some samples would clean up for others. */
const STEADY = ['--expose-gc', '--single-threaded-gc'];

async function compareFirstPage(): Promise<number> {
  const own = await buildCode(join(FOLDER, 'own-code'));
  const empty = await buildCode(join(FOLDER, 'empty-code'), await writeSmallApp(EMPTY_SCREEN));
  const script = join(__dirname, '../phone-starts.ts');
  // The engine takes its flags when the process starts, hence a new one. The script has to print
  // the number and nothing else, or this becomes NaN.
  return Number(
    execFileSync(process.execPath, [...LIKE_THE_PHONE, ...STEADY, '--import', 'tsx', script, own, empty], {
      encoding: 'utf8',
    }),
  );
}
