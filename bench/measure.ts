import { performance } from 'node:perf_hooks';

import { largeSession } from './session';

type Sample = () => number | Promise<number>;

const FEWEST_ROUNDS = 5;
const MOST_ROUNDS = 21;
/** Short samples are taken for as long at least. Else one moment in which others work would count for all. */
const SHORTEST_SERIES_MS = 1000;
/** A figure is steady when it is likely to be off by less than this share. */
const STEADY = 0.02;
/** The engine makes faster what runs often. Samples taken meanwhile would differ from run to run. */
const WARM_UP_MS = 200;
/** A piece of work is repeated until the clock can tell its time well. */
const SHORTEST_MS = 5;

const sessionText = JSON.stringify(largeSession());

/** Reads a session of 300 KB, as after every answer of the server: the unit of all work on the script thread. */
export const parseSession = () => void JSON.parse(sessionText);

/** How many session parses (SP) a piece of work takes. */
export function inSessionParses(work: () => void): Promise<number> {
  return compare(timer(work), timer(parseSession));
}

/** How long a piece of work takes, in milliseconds. */
export const inMilliseconds = (work: () => void): Promise<number> => sampleMedian(timer(work));

/** The ratio of two medians. Both are sampled in turn, so that a busy machine slows both. */
export async function compare(sample: Sample, sampleBase: Sample): Promise<number> {
  const [own = NaN, base = NaN] = await sampleMedians([sample, sampleBase]);
  return own / base;
}

/** The median of as many samples as it needs to be steady. */
export const sampleMedian = async (sample: Sample): Promise<number> =>
  (await sampleMedians([sample]))[0] ?? NaN;

async function sampleMedians(samples: Sample[]): Promise<number[]> {
  const series = samples.map(sample => ({ sample, numbers: [] as number[] }));
  const start = performance.now();
  for (let round = 1; ; round += 1) {
    for (const { sample, numbers } of series) numbers.push(await sample());
    const isLongEnough = round >= FEWEST_ROUNDS && performance.now() - start >= SHORTEST_SERIES_MS;
    if (isLongEnough && (round >= MOST_ROUNDS || series.every(({ numbers }) => isSteady(numbers)))) break;
  }
  return series.map(({ numbers }) => quantile(numbers, 0.5));
}

/** The more the samples lie apart, the more of them are needed. */
function isSteady(numbers: number[]): boolean {
  const spread = quantile(numbers, 0.75) - quantile(numbers, 0.25);
  return spread / Math.sqrt(numbers.length) < STEADY * quantile(numbers, 0.5);
}

function quantile(numbers: number[], share: number): number {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length * share)] ?? NaN;
}

function timer(work: () => void): () => number {
  const run = (times: number) => {
    const start = performance.now();
    for (let i = 0; i < times; i += 1) work();
    return performance.now() - start;
  };
  for (const start = performance.now(); performance.now() - start < WARM_UP_MS; ) work();
  let times = 1;
  while (run(times) < SHORTEST_MS) times *= 2;
  return () => run(times) / times;
}
