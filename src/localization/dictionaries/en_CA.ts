// Filled next.
import type { texts as american } from './en_US';

/** Where Canada writes otherwise than the United States. */
export const texts: Partial<Record<keyof typeof american, string>> = {
  standard_postal_code_required: 'Postal Code*',
};
