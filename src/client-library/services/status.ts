import { plain } from './entry';

/** Answers when the mobile API can be reached. */
export const tovoStatusServices = { status: plain('GET', 'status') };
