/*
 * Keeps the form, the joining state and the handlers of the long enrolment page. The form starts
 * from the draft in the store and a password from the credential storage, both read once when the
 * page mounts. Refused fields are marked through `markFields` in two cases: shortly after
 * mounting, from the messages that an earlier try left in the store, and when joining from this
 * page is refused. A submit turns the form values into a profile and hands it to `joining.join`;
 * leaving forgets the draft.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { ServiceMessage } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import {
  EnrollmentErrorCodeMap,
  enrollmentErrorsFields,
  type FormFieldName,
} from '@/foundation/error-fields';
import { isRecord, safeJSONParse } from '@/foundation/json';
import { clearStoredCredentials, ENROLLMENT_ENTRY_KEY, getStoredCredentials } from '@/foundation/storage';
import { tx, type TextKey } from '@/localization';
import { dismissToScreen, navigateBack } from '@/navigation';
import { hideModal, showModal } from '@/state/app-slices';
import { findCountry } from '@/state/formatters/addresses';
import { globalState } from '@/state/global-store';
import { selectEnrollmentInfo, selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { selectCountries } from '@/state/selectors/content';
import { selectCloneProfileMessage, selectCreateProfileMessage } from '@/state/selectors/enrollment';
import { clearJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { startValues } from '../form/enrollment-form';
import { useContactDetailsView } from '../form/useContactDetailsView';
import { useEnrollmentForm } from '../form/useEnrollmentForm';
import { useFormKeyMaps } from '../form/useFormKeyMaps';
import { forgetDraft } from '../join/forget-draft';
import { useJoin } from '../join/useJoin';
import { profileFromPage } from './profile-payload';

export function useEnrollmentCombined() {
  // Joining empties the draft while the page still stands.
  const [draft] = useState(useAppSelector(selectEnrollmentInfo));
  // Has to be read during the first render, before the effect below clears the entry. State keeps
  // it for later renders.
  const [password] = useState(readPassword);
  useEffect(() => clearStoredCredentials(ENROLLMENT_ENTRY_KEY), []);
  useContactDetailsView();

  const countries = useAppSelector(selectCountries);
  const phoneCountry = findCountry(useAppSelector(selectSelectedRegionCode), countries);
  const form = useEnrollmentForm({
    page: 'combined',
    mode: 'all',
    defaultValues: startValues(draft, password),
  });

  const markFields = (messages: readonly Pick<ServiceMessage, 'code'>[]) => {
    for (const { code } of messages) {
      const field = enrollmentErrorsFields[code];
      // A code that belongs to no field marks nothing here.
      if (!field) continue;
      const text = errorTexts[field];
      // The code becomes part of the error's type, which sets a refusal by the server apart from
      // the form's own rules.
      form.setError(field, { type: `api=${code}`, message: text && tx(text) });
    }
  };
  const markRefused = useEffectEvent(() => {
    // Somebody with an `individual_id` gets an existing profile cloned, others a new one created,
    // and the messages of the two are stored apart.
    const select = draft.individual_id ? selectCloneProfileMessage : selectCreateProfileMessage;
    markFields(select(globalState()));
  });
  // Runs once per mount; as an effect event, `markRefused` still sees the current form without
  // being a dependency.
  useEffect(() => {
    // The wheels judge their fields anew when they first show, which takes away what was marked by then.
    const timer = setTimeout(markRefused);
    // Leaving before the timer fires cancels it, so a form that is gone isn't marked.
    return () => clearTimeout(timer);
  }, []);

  const joining = useJoin({
    page: RouteConstants.enrollmentCombined,
    form,
    emailInUseModal: ModalIds.enrollmentCombinedEmailInUse,
    multipleErrorsModal: ModalIds.multipleErrors,
    onRefused: markFields,
  });
  const { errorToKeyMapCombined } = useFormKeyMaps();

  return {
    form,
    joining,
    draft,
    errorToKeyMap: { ...errorToKeyMapCombined, ...fieldsByCode() },
    // The id comes from the held draft, so a second try still names the same person even if the
    // store has been emptied meanwhile.
    handleCombinedSubmit: () =>
      void form.submit(values =>
        joining.join(profileFromPage(values, countries, phoneCountry, draft.individual_id)),
      ),
    handleMultipleErrorsCta: () => {
      hideModal(ModalIds.multipleErrors);
      form.scrollToTop();
    },
    handleExitModal: () => showModal(ModalIds.removeSCAccount),
    // The draft goes first. Then the stack is cut back to step 1, and one more step back leaves
    // the enrolment altogether.
    handleExitEnrollment: () => {
      forgetDraft();
      clearJoinedKPlusFrom();
      dismissToScreen({ pathname: RouteConstants.enrollmentStep1 });
      navigateBack();
    },
  };
}

/**
 * A missing entry, broken JSON or a password that isn't a string all give an empty one, so the
 * page opens with a blank field instead of failing.
 */
function readPassword(): string {
  const stored = safeJSONParse(getStoredCredentials(ENROLLMENT_ENTRY_KEY) ?? '', null);
  return isRecord(stored) && typeof stored.password === 'string' ? stored.password : '';
}

/** What stands below a field that the server refused. The others are only marked. */
const errorTexts: Partial<Record<FormFieldName, TextKey>> = {
  emailAddress: 'invalid_email_inline_error',
  issueDate: 'check_in_dl_issue_date_invalid_error_message',
  expirationDate: 'check_in_dl_exp_date_invalid_error_message',
  dateOfBirth: 'check_in_date_of_birth_invalid_error_message',
  issuingAuthority: 'enrollment_update_issuing_authority',
};

/** How the banner names it. */
const labels: Record<keyof typeof EnrollmentErrorCodeMap, TextKey> = {
  firstName: 'enroll_first_name',
  lastName: 'enroll_last_name',
  licenseIssuedBy: 'enroll_license_issued_by',
  driversLicense: 'enroll_license_number',
  issueDate: 'standard_issue_date_field',
  expirationDate: 'enroll_expiration_date',
  dateOfBirth: 'enroll_birth',
  country: 'standard_country_of_residence',
  streetAddress1: 'standard_address_line_1',
  city: 'standard_city',
  state: 'standard_state',
  zipCode: 'standard_postal_code',
  phoneNumber: 'standard_phone_number',
  emailAddress: 'standard_email_address',
  createPassword: 'enrollment_password',
  issuingAuthority: 'enrollment_update_issuing_authority',
};

/**
 * Turns the codes of each field into a map from code to label: a field with the codes A and B
 * gives two entries with the same label. If two fields shared a code, the later one in `labels`
 * would win. The result is spread last into `errorToKeyMap`, so its labels replace those already
 * there. The labels are looked up at each call, not once at load.
 */
const fieldsByCode = (): Record<string, string> =>
  Object.fromEntries(
    Object.entries(labels).flatMap(([field, label]) =>
      EnrollmentErrorCodeMap[field as keyof typeof labels].map(code => [code, tx(label)]),
    ),
  );
