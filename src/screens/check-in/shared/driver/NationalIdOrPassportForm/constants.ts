/*
 * Names the kinds of ID, as a type and as constants.
 */
import type { NationalId } from '@/client-library/records';

export type IDType = NationalId['id_type'];
/**
 * A kind added to the record won't compile until it is listed here.
 */
export const IDTypes = { PASSPORT: 'PASSPORT', ID_CARD: 'ID_CARD' } as const satisfies {
  [Type in IDType]: Type;
};
