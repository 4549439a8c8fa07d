import { RouteConstants } from '@/foundation/constants';
import { dismissToScreen } from '@/navigation';
import { clearCommittedAdditionalInfo } from '@/services/booking/commit-state-setters';
import {
  clearPaymentIds,
  unsetBillingAccount,
  unsetBillingAccountType,
} from '@/services/booking/reservation';

export const useTravelPurposeSection = () => ({
  /** The company neither pays nor asks. The booking starts again without its account. */
  onSelectNo: (): void => {
    clearCommittedAdditionalInfo();
    clearPaymentIds();
    unsetBillingAccount();
    unsetBillingAccountType();
    dismissToScreen({ pathname: RouteConstants.ldtScreen, params: { shouldClearPromo: 'true' } });
  },
});
