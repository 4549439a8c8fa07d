/*
 * Decides whether the second step offers a known address or asks for one, and carries the answer
 * into the store. Keeping goes straight on, since the draft already holds the address; changing
 * empties the draft's address and the form; submitting writes the typed address before the third
 * step opens.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { removeExtraSpaces } from '@/foundation/values';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectEnrollmentInfo } from '@/state/selectors/app-ui';
import { selectCountries } from '@/state/selectors/content';
import { cleanAddressInfo, setAddressInfo } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { startValues } from '../form/enrollment-form';
import { addressIn } from '../form/typed-profile';
import { useContactDetailsView } from '../form/useContactDetailsView';
import { useEnrollmentForm } from '../form/useEnrollmentForm';

export function useEnrollmentStep2() {
  const { isNonLoyalty } = useLocalRouteParams<'enrollmentStep2'>();
  const draft = useAppSelector(selectEnrollmentInfo);
  // Empty lines drop out: ['12 Main St', '', 'Apt 4'] gives '12 Main St Apt 4', and [] gives '',
  // which counts as nothing found.
  const street = draft.address?.street_addresses.filter(Boolean).join(' ');
  // A link can say so without anybody having been found.
  const hasFoundAddress = isNonLoyalty === 'true' && Boolean(street);
  useContactDetailsView(hasFoundAddress);

  const form = useEnrollmentForm({ page: 'step2', mode: 'onChange', defaultValues: startValues(draft) });
  const goOn = () => navigateTo({ pathname: RouteConstants.enrollmentStep3 });

  return {
    form,
    hasFoundAddress,
    mockAddress: street,
    handleKeepAddress: () => {
      trackActionForAdobe({ action: AnalyticsAction.tapKeepFoundAddress });
      goOn();
    },
    handleChangeAddress: () => {
      trackActionForAdobe({ action: AnalyticsAction.tapChangeFoundAddress });
      cleanAddressInfo();
      // This draft is the one of the last render and still has the address after the store was
      // cleaned, so it is taken out by hand before the form starts over.
      const { address: _, ...rest } = draft;
      form.reset(startValues(rest));
      setRouteParams(RouteConstants.enrollmentStep2, { isNonLoyalty: 'false' });
    },
    handleStepTwoSubmit: () =>
      void form.submit(async values => {
        setAddressInfo({ address: removeExtraSpaces(addressIn(values, selectCountries(globalState()))) });
        goOn();
      }),
  };
}
