/*
 * Prepares the words and the phone call for a modal that offers a number to dial. The number is
 * put into the translated sentence behind a marker, and the cut there lets the caller style the
 * number apart.
 */
import { trackActionForAdobe } from '@/analytics';
import { dialNumber } from '@/foundation/links';
import { splitContentKey } from '@/foundation/texts';
import { tx } from '@/localization';
import { selectPostCheckInContact } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

const MARK = '@@';

/** The words of the modal, cut before the number, and the call. */
export function usePostCheckinExitModal({ trackCallUsAction }: { trackCallUsAction?: string }) {
  const { abandonModifyContact } = useAppSelector(selectPostCheckInContact);
  const text = tx(
    'post_checkin_exit_without_modifying_modal_content',
    null,
    { PhoneNumber: MARK + abandonModifyContact },
    true,
  );
  return {
    splitText: splitContentKey(text, MARK),
    handlePressPhone: async () => {
      // Tracking is optional and comes first; the number is dialed either way.
      if (trackCallUsAction) trackActionForAdobe({ action: trackCallUsAction });
      await dialNumber(abandonModifyContact)();
    },
  };
}
