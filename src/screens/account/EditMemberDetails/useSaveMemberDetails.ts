/*
 * Saves the contact data first and then a scanned licence, both under one loader, and leaves the
 * page when both have gone through. It keeps a list of all the details the server may hold, since
 * after a lost answer nobody knows whether the change arrived. Each update is built against that
 * whole list, which shrinks to one entry as soon as the server accepts. Refused emails are handed
 * back to the form with a modal of their own; other failures are told in the usual way.
 */
import { useRef, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Country } from '@/client-library/records';
import { isRefusal } from '@/foundation/api-errors';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useTryAgain } from '@/hooks/useTryAgain';
import { navigateBack } from '@/navigation';
import { getProfile, updateDriverInfo, updateDriverLicenseInfo } from '@/services/calls/profile';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import {
  toContactUpdate,
  toLicenseUpdate,
  type DetailsOnFile,
  type EmailFault,
  type MemberDetailsFormValues,
  type Region,
} from './member-form';

interface MemberDetailsToSave {
  /** As the page opened. */
  onFile: DetailsOnFile;
  countries: readonly Country[];
  region: Region | undefined;
  /** Goes out as well, after the contact data. */
  scannedLicence: ParsedBarCode | undefined;
  refuseEmail: (refusal: MemberDetailsFormValues['refusedEmail']) => void;
}

/** Sends the member details and returns to the profile, which shows what the server then holds. */
export function useSaveMemberDetails({
  onFile,
  countries,
  region,
  scannedLicence,
  refuseEmail,
}: MemberDetailsToSave) {
  const underLoader = useCallUnderLoader();
  /** All that the server may hold by now. */
  const held = useRef([onFile]);
  // A count and not a flag, so that each further lost answer gives useTryAgain a new key. At zero
  // the key is empty.
  const [lostAnswers, setLostAnswers] = useState(0);
  // Who leaves after a lost answer, and comes back, finds what the server has made of it.
  useTryAgain(lostAnswers ? String(lostAnswers) : '', (_, options) => getProfile(options), { isQuiet: true });

  // With A on file, a save of B whose answer is lost leaves [A, B]. Saving A again is then
  // compared with both, so the field that differs in B is sent once more, and success leaves [A].
  // Had B been refused, the list would be back at [A].
  const saveContact = async (form: MemberDetailsFormValues) => {
    const before = held.current;
    held.current = [...before, form];
    try {
      await updateDriverInfo(toContactUpdate(form, before, region, countries));
      held.current = [form];
    } catch (failure) {
      // A refusal means that the server changed nothing. After any other failure the form stays in
      // the list, because the change may have been made.
      if (isRefusal(failure)) held.current = before;
      else setLostAnswers(count => count + 1);
      // Thrown on so that the licence is not sent after a failed contact update and the failure
      // reaches onFailure.
      throw failure;
    }
  };

  const save = (form: MemberDetailsFormValues) =>
    underLoader(
      async () => {
        trackActionForAdobe({ action: AnalyticsAction.editMemberDetailsSaveChanges });
        await saveContact(form);
        // If this call fails, the contact data are already saved and count as held. Another save
        // compares with them and sends the licence again.
        if (scannedLicence) {
          await updateDriverLicenseInfo(toLicenseUpdate(scannedLicence, form, region, countries));
        }
        // Returned without being called, which leaves the moment of going back to the loader hook.
        return navigateBack;
      },
      {
        onFailure: (failure, tell) => {
          // Only API errors carry a code to look up. A code outside the table gives undefined and
          // takes the general way, as does any other failure.
          const refusal = isApiError(failure) ? emailRefusals[failure.code] : undefined;
          if (!isApiError(failure) || !refusal) return tell(failure);
          // The email is the one that was sent, stored with the reason, so the refusal stays tied
          // to that address if the field is edited later.
          refuseEmail({ email: form.email, reason: refusal.reason });
          showModal(refusal.modal, failure.message);
        },
      },
    );

  return {
    save,
    /** What the form lacks, before anything can be saved. */
    load: (call: () => Promise<unknown>) => underLoader(async () => void (await call())),
  };
}

const invalid = {
  modal: ModalIds.updateProfileInvalidEmailError,
  reason: 'invalid_email_inline_error',
} as const;
const duplicate = {
  modal: ModalIds.updateProfileDuplicatedEmailError,
  reason: 'duplicate_email_inline_error',
} as const;

/**
 * Several codes share one outcome, so the modal and the inline reason always come as a matching
 * pair. The record is partial because most codes have no entry, and the lookup has to allow for
 * that.
 */
const emailRefusals: Partial<Record<string, { modal: ModalId; reason: EmailFault }>> = {
  [TOVOErrorCode.RNTR_INVALID_EMAIL]: invalid,
  [TOVOErrorCode.DVRPR_INVALID_EMAIL]: invalid,
  [TOVOErrorCode.RNTR_DUPLICATE_EMAIL_1]: duplicate,
  [TOVOErrorCode.RNTR_DUPLICATE_EMAIL_2]: duplicate,
  [TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_1]: duplicate,
  [TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_2]: duplicate,
};
