/*
 * Runs the last step: it fills a form from the draft, and on submit stores the contact details,
 * builds the profile from draft and form, and hands it to the joining hook. If that ends in
 * errors, the entered credentials are put in storage and the long page opens.
 */
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { ENROLLMENT_ENTRY_KEY, setStoredCredentials } from '@/foundation/storage';
import { navigateTo } from '@/navigation';
import { defaultCatcher } from '@/services/errors';
import { findCountry } from '@/state/formatters/addresses';
import { selectEnrollmentInfo, selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { selectCountries } from '@/state/selectors/content';
import { setPersonalInfo } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { startValues, type EnrollmentFormValues } from '../form/enrollment-form';
import { useEnrollmentForm } from '../form/useEnrollmentForm';
import { personalInfo } from '../join/profile';
import { useJoin } from '../join/useJoin';
import { profileFromSteps } from './profile-payload';

export function useEnrollmentStep3() {
  const draft = useAppSelector(selectEnrollmentInfo);
  const countries = useAppSelector(selectCountries);
  const phoneCountry = findCountry(useAppSelector(selectSelectedRegionCode), countries);
  // The terms come after the spread, so they start unticked whatever the draft brings along.
  const form = useEnrollmentForm({
    page: 'step3',
    mode: 'all',
    shouldFocusError: true,
    defaultValues: { ...startValues(draft), termsAndConditions: false },
  });
  const joining = useJoin({
    page: RouteConstants.enrollmentStep3,
    form,
    emailInUseModal: ModalIds.emailInUse,
    multipleErrorsModal: ModalIds.step3MultipleErrors,
  });

  // The details are stored before the request, so they are in the draft even when joining fails.
  // The profile takes them from the form values, as the draft in this closure is still that of the
  // last render.
  const join = (values: EnrollmentFormValues) => {
    // For the one long page, where people go on when they are refused.
    setPersonalInfo({ email: values.emailAddress, ...personalInfo(values, phoneCountry) });
    return joining.join(profileFromSteps(draft, values, countries, phoneCountry));
  };
  return {
    form,
    joining,
    onSubmit: () => void form.submit(join),
    navigateToCombinedEnrollment: () => {
      const { emailAddress: username, confirmPassword: password } = form.getValues();
      try {
        // The long page takes it from there at once.
        setStoredCredentials({ username, password }, ENROLLMENT_ENTRY_KEY);
      } catch (error) {
        // Without room on the phone it is typed again.
        defaultCatcher('setStoredCredentials')(error);
      }
      navigateTo({ pathname: RouteConstants.enrollmentCombined });
    },
  };
}
