// Filled next.

/** What thunks do until they are written: nothing. */
export const pendingThunk = (() => Promise.resolve({})) as () => never;

export const pendingSlice = { set: () => pendingThunk, unset: () => pendingThunk };
