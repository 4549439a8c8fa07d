import type { State } from '@/client-library';
import type { ModalId, ToastId } from '@/foundation/constants';
import { createSlice, set, write } from './create-slice';
import { key } from './selecting';

const modal = key('app.modal');

const show = (state: State, id: ModalId, text: string, mayLeave: boolean): State =>
  write(write(write(state, modal, id), key('app.modalText'), text), key('app.mayLeaveLoader'), mayLeave);

/** At most one modal is visible. */
const modals = createSlice({
  /** The text is for a modal that has none of its own, as one that tells of a failure. */
  showModal: (state: State, id: ModalId, text = '') => show(state, id, text, false),
  /** Shows a loader that leaves people the back key: nothing that they don't expect follows it. */
  showLoaderToLeave: (state: State, id: ModalId) => show(state, id, '', true),
  /** Hides whatever modal is visible, whatever id is given. */
  hideModal: (state: State, _id?: ModalId) => write(state, modal, ''),
  /** For whoever means only their own modal: another one may have taken its place. */
  hideModalIfShown: (state: State, id: ModalId) =>
    state.getIn(modal) === id ? write(state, modal, '') : state,
  toggleModal: (state: State, id: ModalId) =>
    state.getIn(modal) === id ? write(state, modal, '') : show(state, id, '', false),
  setTermsModalVisibility: set(key('app.isShowTermsModalVisible')),
  setLateNews: set(key('app.lateNews')),
});

export const {
  showModal,
  showLoaderToLeave,
  hideModal,
  hideModalIfShown,
  toggleModal,
  setTermsModalVisibility,
  setLateNews,
} = modals.actions;
export const modalsReducer = modals.reducers;

/** Resolves once the modal is gone, so that one can navigate or show another. */
export async function asyncHideModal(id: ModalId): Promise<void> {
  hideModal(id);
}

/** First in, first out. */
export class Queue<Item> {
  readonly entireQueue = new Map<number, Item>();
  private front = 0;
  private back = 0;

  /** Returns the new back position. */
  enqueue(item: Item): number {
    this.entireQueue.set(this.back, item);
    this.back += 1;
    return this.back;
  }

  dequeue(): Item | undefined {
    const item = this.peek();
    if (this.front < this.back) {
      this.entireQueue.delete(this.front);
      this.front += 1;
    }
    return item;
  }

  peek(): Item | undefined {
    return this.entireQueue.get(this.front);
  }
}

/** The first one is visible. The cases change it while they reduce, so a reducer runs only once for an action. */
const waiting = new Queue<ToastId>();
const toast = key('app.toast');

const toasts = createSlice({
  showToast: (state: State, id: ToastId) => {
    if (waiting.peek() !== id) waiting.enqueue(id);
    return write(state, toast, waiting.peek() ?? '');
  },
  hideToast: (state: State, id: ToastId) => {
    if (waiting.peek() === id) waiting.dequeue();
    return write(state, toast, waiting.peek() ?? '');
  },
});

export const { showToast, hideToast } = toasts.actions;
export const toastsReducer = toasts.reducers;

/** What others tell the home screen. */
const dashboard = createSlice({
  setDashboardActiveRentalTicketNumber: set(key('app.dashboard.activeRental.ticketNumber')),
  setDashboardForceLoading: set(key('app.dashboard.loading')),
  setGeofenceReturnLocation: set(key('app.dashboard.geofenceReturnLocation')),
  setPromotionModalStateStatus: set(key('app.dashboard.showPromotionModal')),
  setTOUModalNeedsToBeSeen: set(key('app.dashboard.touModalNeedsToBeSeen')),
});

export const {
  setDashboardActiveRentalTicketNumber,
  setDashboardForceLoading,
  setGeofenceReturnLocation,
  setPromotionModalStateStatus,
  setTOUModalNeedsToBeSeen,
} = dashboard.actions;
export const dashboardInfoReducer = dashboard.reducers;
