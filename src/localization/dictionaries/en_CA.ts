// Filled next.
import type { texts as american } from './en_US';

/** Where Canada writes otherwise than the United States. */
export const texts: Partial<Record<keyof typeof american, string>> = {
  clear_saved_res_modal_content:
    'The reservations saved in the app will be removed from this phone. They are not cancelled.',
  enrollment_postal_code_required_error_message: 'Postal code is required',
  invalid_zipcode_inline_error: 'Postal code is invalid',
  standard_postal_code: 'Postal Code',
  standard_postal_code_required: 'Postal Code*',
  standard_state: 'Province/State',
  standard_state_required: 'Province/State*',
};
