import type { Traveller } from './journey';

/** The reminders that the phone was asked for, between one taking back and the next. */
export async function reminders({ world }: Traveller): Promise<string[][]> {
  const rounds: string[][] = [];
  for (const entry of await world.log()) {
    if (entry.kind !== 'platform' || entry.facility !== 'notifications') continue;
    if (entry.call === 'cancelPending') rounds.push([]);
    else rounds.at(-1)?.push(String(entry.args.id));
  }
  return rounds;
}
