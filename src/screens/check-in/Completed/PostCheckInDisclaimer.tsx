/*
 * Tells the renter whom to phone when the booking can't be cancelled in the app. The hook reads
 * two contacts from the store and pairs each with a dialling function; the component picks one
 * pair and sets it as a link inside a translated sentence.
 */
import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { dialNumber } from '@/foundation/links';
import { txWithComponents } from '@/localization';
import { selectPostCheckInContact } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/** Whom to call after a check-in, in the user's region. */
export function usePostCheckInDisclaimer() {
  const { cancelResContact, modifyAndCancelContact } = useAppSelector(selectPostCheckInContact);
  // dialNumber returns a function, so nothing is dialled while rendering; the call starts when
  // that function runs.
  return {
    cancelResContactUs: cancelResContact,
    modifyCancelContactUs: modifyAndCancelContact,
    onCancelResContactClicked: dialNumber(cancelResContact),
    onModifyCancelContactClicked: dialNumber(modifyAndCancelContact),
  };
}

/** For a booking that can't be cancelled here. Perhaps it can still be changed. */
export function PostCheckInDisclaimer({ eligibleToModify }: { eligibleToModify: boolean }) {
  const contacts = usePostCheckInDisclaimer();
  // Text, number and handler are chosen as one tuple, so the number shown is the one dialled.
  const [text, number, call] = eligibleToModify
    ? ([
        'post_checkin_confirmation_cancel_text',
        contacts.cancelResContactUs,
        contacts.onCancelResContactClicked,
      ] as const)
    : ([
        'post_checkin_confirmation_missed_pickup_text',
        contacts.modifyCancelContactUs,
        contacts.onModifyCancelContactClicked,
      ] as const);
  // The variable's name is also the placeholder's name in the translated text, so renaming it here
  // would break the link.
  const PhoneNumber = <TextLink variant="bodySmLink" text={number} onClick={() => void call()} />;
  return <Text variant="bodySm">{txWithComponents(text, null, { PhoneNumber })}</Text>;
}
