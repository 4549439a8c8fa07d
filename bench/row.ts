/** One line of the bench's table. */
export interface Row {
  name: string;
  /** What the number is counted in, such as "SP" or "× empty app". */
  unit: string;
  /** The most that the number may be. */
  goal?: number;
  measure: () => number | Promise<number>;
}

export interface Result extends Omit<Row, 'measure'> {
  value: number;
}

export async function take({ measure, ...row }: Row): Promise<Result> {
  return { ...row, value: await measure() };
}

/** Tells the rows that have a text in their name. */
export const isChosen =
  (text: string) =>
  ({ name }: Row): boolean =>
    name.toLowerCase().includes(text.toLowerCase());
