import { ModalIds, type ModalId } from '@/foundation/constants';
import { ExpiredDLErrors, TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isApiError, tellFailure } from '@/services/errors';

/** By the code of a refusal, the modal that tells of it. The step mounts it. */
export type RefusalModals = Partial<Record<string, ModalId>>;

export const dnrModals: RefusalModals = { [TOVOErrorCode.PV_CHECK_IN_DNR]: ModalIds.checkInDnrError };
export const expiredLicenceModals: RefusalModals = Object.fromEntries(
  ExpiredDLErrors.map(code => [code, ModalIds.checkInExpiredDL]),
);

/** Tells of a failure in the modal of its code, or as usual. */
export const tellRefusal = (failure: unknown, modals: RefusalModals): void =>
  tellFailure(failure, isApiError(failure) ? modals[failure.code] : undefined);
