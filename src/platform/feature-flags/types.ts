/** For whom the service answers. */
export type FlagContext = Record<string, unknown>;

export type FlagListener = (changedKeys: string[]) => void;
