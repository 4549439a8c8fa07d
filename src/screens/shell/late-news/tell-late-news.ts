/*
 * Brings the user to the result of a change that was settled late. News that is neither lost nor
 * signed out first runs the step for its kind, which clears leftovers and navigates. Then the news
 * goes into the store and the modal opens over it, except for a cancellation that worked.
 */
import { leaveCancelled } from '@/components/PostCheckIn';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import type { LateNews } from '@/foundation/late-news';
import { unlockProfile } from '@/hooks/profile-lock';
import { dismissToDashboard, navigateTo } from '@/navigation';
import { KNotification } from '@/notifications';
import { forgetDraft } from '@/screens/enrollment/join/forget-draft';
import { forgetBooked } from '@/services/booking/resets';
import { setLateNews, showModal } from '@/state/app-slices';

/** Shows what was done, with a word on how it came to that, and forgets what it was filled in with. */
export function tellLateNews(news: LateNews): void {
  if (!news.isLost && !news.isSignedOut) show[news.kind](news);
  if (news.kind === 'cancelled' && !news.isLost) return;
  // Stored before the modal is shown, because LateNewsModal draws nothing without it.
  setLateNews(news);
  showModal(ModalIds.lateNews);
}

const showBooking = ({ kind }: LateNews): void => {
  forgetBooked();
  // Clears the pages first, so that the confirmation lies directly on the dashboard.
  dismissToDashboard();
  navigateTo({
    pathname: RouteConstants.reservationConfirmation,
    params: { lastScreen: RouteConstants.reviewAndReserve, isModify: String(kind === 'changed') },
  });
};

/**
 * The Record type demands an entry for every kind.
 */
const show: Record<LateNews['kind'], (news: LateNews) => void> = {
  booked: showBooking,
  changed: showBooking,
  cancelled: ({ number = '' }) => {
    void KNotification.takeBackReminders(number);
    leaveCancelled(ToastIds.reservationCancelled);
  },
  // Cards are changed where they are listed.
  card: () => {},
  joined: () => {
    unlockProfile();
    forgetDraft();
    navigateTo({ pathname: RouteConstants.enrollmentWelcome });
  },
};
