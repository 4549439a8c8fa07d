// Filled next.
import type { HttpRequest, HttpResponse } from '@/client-library';
import type { Cookie } from './preferences';
import { unfilled } from './unfilled';

/** Whether an address belongs to the mobile API, whose cookies the app keeps itself. */
export const shouldUseLocalCookies: (url?: string) => boolean = unfilled();

/** True until the first lasting cookie is filed. Only so long does the phone's own store serve the mobile API. */
export const isPersistentCookieEmpty: () => boolean = unfilled();

/** The "Cookie" header of a call. */
export const getLocallyStoredCookies: (request: Pick<HttpRequest, 'url'>) => string = unfilled();

/** Files the cookies of a successful answer. */
export const setCookies: (response: HttpResponse) => void = unfilled();
/** Files those that its call was sent with. */
export const readCookieFromRequest: (response: HttpResponse) => void = unfilled();

export const appendSessionCookie: (cookie: Cookie) => void = unfilled();
export const appendPersistentCookie: (cookie: Cookie) => void = unfilled();
export const removePersistentCookie: (cookie: Pick<Cookie, 'name'>) => void = unfilled();
export const clearPersistentCookie: () => void = unfilled();
