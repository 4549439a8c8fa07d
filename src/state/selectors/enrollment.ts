import type { ServiceMessage } from '@/client-library/records';
import { below, createSelector, key, listAt, type Selector } from '../selecting';

/** What the server said when it last refused a call, by the path of that call. */
const messagesOf = (path: string): Selector<Pick<ServiceMessage, 'code' | 'message'>[]> =>
  createSelector([listAt<ServiceMessage>(below(key('nuvi.messages.tovo_services'), path))], messages =>
    messages.map(({ code, message }) => ({ code, message })),
  );

export const selectCreateProfileMessage = messagesOf('profile/createProfile');
/** Of the call that makes a member of a known customer. */
export const selectCloneProfileMessage = messagesOf('profile/clone/KP');
