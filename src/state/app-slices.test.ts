import {
  asyncHideModal,
  hideModal,
  hideModalIfShown,
  hideToast,
  Queue,
  setDashboardForceLoading,
  setGeofenceReturnLocation,
  showModal,
  showToast,
  toggleModal,
} from './app-slices';
import { ModalIds } from '@/foundation/constants/modal-ids';
import type { ToastId } from '@/foundation/constants/toast-ids';
import { ToastIds } from '@/foundation/constants/toast-ids';
import { globalState } from './global-store';
import { key, toPlain } from './selecting';
import './store';

const modal = () => globalState().getIn(key('app.modal'));
const toast = () => globalState().getIn(key('app.toast'));

test('One modal is visible: a new one replaces it, and hiding asks for no id', async () => {
  const { defaultError, networkErrorModal } = ModalIds;
  showModal(defaultError);
  showModal(networkErrorModal);
  expect(modal()).toBe(networkErrorModal);
  hideModalIfShown(defaultError);
  expect(modal()).toBe(networkErrorModal);
  hideModalIfShown(networkErrorModal);
  expect(modal()).toBe('');
  showModal(networkErrorModal);
  hideModal(defaultError);
  expect(modal()).toBe('');

  toggleModal(defaultError);
  toggleModal(networkErrorModal);
  expect(modal()).toBe(networkErrorModal);
  toggleModal(networkErrorModal);
  expect(modal()).toBe('');

  showModal(defaultError);
  await asyncHideModal(defaultError);
  expect(modal()).toBe('');
});

test('Toasts are shown one after the other, in the order in which they came', () => {
  const [a, b, c] = Object.values(ToastIds) as [ToastId, ToastId, ToastId];
  const seen = (change: (id: ToastId) => void, id: ToastId) => {
    change(id);
    return toast();
  };
  expect([a, a, b, c].map(id => seen(showToast, id))).toEqual([a, a, a, a]);
  // One that is not visible keeps its turn.
  expect([c, a, b, c, c].map(id => seen(hideToast, id))).toEqual([a, b, c, '', '']);
});

test('A queue gives back what it got, and nothing once it is empty', () => {
  const queue = new Queue<string>();
  expect([queue.dequeue(), queue.enqueue('a'), queue.enqueue('b')]).toEqual([undefined, 1, 2]);
  expect([queue.dequeue(), queue.peek(), queue.dequeue(), queue.dequeue()]).toEqual([
    'a',
    'b',
    'b',
    undefined,
  ]);
  expect([queue.enqueue('c'), queue.peek(), queue.entireQueue.size]).toEqual([3, 'c', 1]);
});

test('Each value of the dashboard changes alone', () => {
  const before = toPlain<object>(globalState().getIn(key('app.dashboard')));
  setDashboardForceLoading(true);
  setGeofenceReturnLocation('1002');
  expect(toPlain(globalState().getIn(key('app.dashboard')))).toEqual({
    ...before,
    loading: true,
    geofenceReturnLocation: '1002',
  });
});
