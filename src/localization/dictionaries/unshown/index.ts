/*
 * Gathers the section objects into one list, which loadBuiltInDictionary flattens into the first
 * layer of a dictionary.
 */
import { account } from './account';
import { booking } from './booking';
import { checkIn } from './check-in';
import { common } from './common';
import { home } from './home';
import { locations } from './locations';
import { rentals } from './rentals';
import { review } from './review';
import { signIn } from './sign-in';

/**
 * Order decides a key held twice: the later section wins, so home overrides common.
 */
export const sections = [common, booking, locations, review, checkIn, rentals, signIn, account, home];
