/*
 * Sends actions through the real store to check its two middlewares: one hands each action to a
 * port that may be filled late, the other cancels running services around a sign-out.
 */
import { showModal } from './app-slices';
import { addService, CancelServicesKey, getServiceKeys } from '@/foundation/cancel-registry';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { globalDispatch, globalState } from './global-store';
import { fillPorts } from '@/foundation/ports';
import { key } from './selecting';
import './store';

test('Who watches failed calls may come after the store, and sees actions before they change anything', () => {
  const seen: unknown[] = [];
  fillPorts({
    requestErrorMiddleware: () => next => action => {
      // Read before next is called, so this is still the modal from before the action, the empty
      // string.
      seen.push(action, globalState().getIn(key('app.modal')));
      return next(action);
    },
  });
  showModal(ModalIds.defaultError);
  expect(seen).toEqual([{ type: 'showModal', payload: ['defaultError'] }, '']);
  expect(globalState().getIn(key('app.modal'))).toBe('defaultError');
});

test('A sign-out cancels what runs when it starts, and what began meanwhile when it ends', () => {
  // The middleware looks at fetchingKey and not at the type, so both ends of the sign-out must
  // cancel. Cancelling also empties the registry, hence a new service in each round.
  for (const type of ['REQUEST_START', 'REQUEST_COMPLETE']) {
    const cancel = jest.fn();
    addService(CancelServicesKey.upcomingTrip)(cancel);
    globalDispatch({ type, fetchingKey: 'profile' });
    expect(cancel).not.toHaveBeenCalled();
    globalDispatch({ type, fetchingKey: 'profile/logout' });
    expect(cancel).toHaveBeenCalledTimes(1);
    expect(getServiceKeys()).toEqual([]);
  }
});
