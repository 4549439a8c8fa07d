import { DefaultInfoModal } from '@/components/NoticeModals';
import { ContactUsModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectLateNews } from '@/state/selectors/app-ui';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/** Says what became of a change whose answer was lost. Where nobody can tell, it offers a call. */
export function LateNewsModal() {
  const news = useAppSelector(selectLateNews);
  const contactUs = useAppSelector(selectContactUs);
  if (news?.isLost) {
    return (
      <ContactUsModal
        modalId={ModalIds.lateNews}
        contactUs={contactUs}
        modalTitle={tx(`late_news_${news.kind}_lost_title`)}
        description={tx(`late_news_${news.kind}_lost_text`)}
      />
    );
  }
  // A cancellation that worked is told by the dashboard.
  if (!news || news.kind === 'cancelled') return null;
  const isChangeUnseen = news.isSignedOut && news.kind === 'changed';
  return (
    <DefaultInfoModal
      modalId={ModalIds.lateNews}
      title={isChangeUnseen ? 'offer_changed_title' : `late_news_${news.kind}_title`}
      description={news.isSignedOut ? 'late_news_signed_out_text' : `late_news_${news.kind}_text`}
    />
  );
}
