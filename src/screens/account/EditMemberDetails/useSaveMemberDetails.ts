import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Country } from '@/client-library/records';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateBack } from '@/navigation';
import { updateDriverInfo, updateDriverLicenseInfo } from '@/services/calls/profile';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import {
  toContactUpdate,
  toLicenseUpdate,
  type EmailFault,
  type MemberDetailsFormValues,
  type Region,
} from './member-form';

interface MemberDetailsToSave {
  /** What the form began with. */
  onFile: MemberDetailsFormValues;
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

  const save = (form: MemberDetailsFormValues) =>
    underLoader(
      async () => {
        trackActionForAdobe({ action: AnalyticsAction.editMemberDetailsSaveChanges });
        await updateDriverInfo(toContactUpdate(form, onFile, region, countries));
        if (scannedLicence) {
          await updateDriverLicenseInfo(toLicenseUpdate(scannedLicence, form, region, countries));
        }
        return navigateBack;
      },
      {
        onFailure: (failure, tell) => {
          const refusal = isApiError(failure) ? emailRefusals[failure.code] : undefined;
          if (!isApiError(failure) || !refusal) return tell(failure);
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

const emailRefusals: Partial<Record<string, { modal: ModalId; reason: EmailFault }>> = {
  [TOVOErrorCode.RNTR_INVALID_EMAIL]: invalid,
  [TOVOErrorCode.DVRPR_INVALID_EMAIL]: invalid,
  [TOVOErrorCode.RNTR_DUPLICATE_EMAIL_1]: duplicate,
  [TOVOErrorCode.RNTR_DUPLICATE_EMAIL_2]: duplicate,
  [TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_1]: duplicate,
  [TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_2]: duplicate,
};
