/** Answers true when it took the press itself; then nobody else hears of it. */
export type BackPressListener = () => boolean;
