/*
 * Translates pairs of text keys, error and field, into the maps by which the error banner names
 * the fields that are wrong. There is one table for each step, and the hook puts them into words
 * and also joins them for the one long page. The look-up goes by the shown text, not by the field,
 * so an error whose text is absent here has no name to show.
 */
import { tx, type TextKey } from '@/localization';

/** By the text of an error: the name of its field, as the banner above the form lists it. */
export type KeyMap = Partial<Record<string, string>>;

/**
 * Several errors may lead to one field, as a missing and a too short first name both do.
 */
const step1: Partial<Record<TextKey, TextKey>> = {
  check_in_state_is_required_error_message: 'profile_edit_issuing_authority_title',
  enroll_first_name_required_error_message: 'enroll_first_name',
  enroll_first_name_min_length_error_message: 'enroll_first_name',
  enroll_last_name_required_error_message: 'enroll_last_name',
  enroll_last_name_min_length_error_message: 'enroll_last_name',
  enroll_drivers_license_required_error_message: 'enroll_license_number',
  enroll_dl_issue_date_required_error_message: 'standard_issue_date_field',
  check_in_dl_issue_date_invalid_error_message: 'standard_issue_date_field',
  enroll_dl_exp_date_required_error_message: 'enroll_expiration_date',
  check_in_dl_exp_date_invalid_error_message: 'enroll_expiration_date',
  enroll_date_of_birth_required_error_message: 'enroll_birth',
  check_in_date_of_birth_invalid_error_message: 'enroll_birth',
};

/**
 * The error for a missing state is also in step1, where it names the issuing authority. In the
 * combined map it therefore names the state.
 */
const step2: typeof step1 = {
  enrollment_address1_required_error_message: 'standard_address_line_1',
  enrollment_city_required_error_message: 'standard_city',
  check_in_state_is_required_error_message: 'standard_state',
  enrollment_postal_code_required_error_message: 'standard_postal_code',
};

/**
 * The general required text belongs to the phone number here, so another field of this step that
 * used it would be listed as the phone number.
 */
const step3: typeof step1 = {
  standard_phone_number_required: 'standard_phone_number',
  enrollment_required_error_message: 'standard_phone_number',
  invalid_email_inline_error: 'standard_email_address',
  enrollment_email_required_error_message: 'standard_email_address',
  enrollment_password_required_error_message: 'enrollment_password',
  cp_password_must_meet_requirements: 'enroll_create_password_title',
  enrollment_confirm_password_required_error_message: 'enroll_confirm_password_title',
  cp_passwords_do_not_match: 'enroll_confirm_password_title',
  enroll_terms_and_conditions_string: 'enroll_terms_and_conditions_string',
  enrollment_terms_field_error: 'enroll_terms_and_conditions_string',
};

/** In the present language. */
export function useFormKeyMaps(): Record<`errorToKeyMap${'Step1' | 'Step2' | 'Step3' | 'Combined'}`, KeyMap> {
  // Translated within the hook and not once at load, so that the keys match the error texts of the
  // language in use when it runs.
  const maps = {
    errorToKeyMapStep1: inWords(step1),
    errorToKeyMapStep2: inWords(step2),
    errorToKeyMapStep3: inWords(step3),
  };
  return {
    ...maps,
    // Where two errors have the same text, the later step counts.
    errorToKeyMapCombined: {
      ...maps.errorToKeyMapStep1,
      ...maps.errorToKeyMapStep2,
      ...maps.errorToKeyMapStep3,
    },
  };
}

/**
 * Two errors of one table whose translations are the same fall together into one entry, and the
 * later one wins. The cast is needed because Object.entries gives its keys back as plain strings.
 */
const inWords = (keys: typeof step1): KeyMap =>
  Object.fromEntries(Object.entries(keys).map(([error, field]) => [tx(error as TextKey), tx(field)]));
