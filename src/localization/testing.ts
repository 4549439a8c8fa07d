import { sections, type BritishKey } from './dictionaries/en_GB';

/** The British texts, for tests that install them or compare with them. */
export const texts = Object.assign({}, ...sections) as Record<BritishKey, string>;
