/** What a hit tells besides its name. */
export type HitContext = Record<string, string>;
