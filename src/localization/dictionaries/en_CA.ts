import type { texts as american } from './en_US';

/** Where Canada writes otherwise than the United States. */
export const texts: Partial<Record<keyof typeof american, string>> = {
  clear_saved_res_modal_content:
    'The reservations saved in the app will be removed from this phone. They are not cancelled.',
  confirmation_reservation_was_canceled: 'Your reservation has been cancelled.',
  delivery_collection_postal_field_title: 'Postal Code*',
  enrollment_postal_code_required_error_message: 'Postal code is required',
  invalid_zipcode_inline_error: 'Postal code is invalid',
  reservation_cancel_call_prompt_message:
    'We’re sorry, but this reservation can’t be cancelled. Please call us for assistance.',
  reservation_cancel_success_message: 'Reservation Successfully Cancelled',
  reservation_review_travel_purpose_question: 'Are you travelling on behalf of #{name} for this rental?',
  standard_postal_code: 'Postal Code',
  standard_postal_code_required: 'Postal Code*',
  standard_state: 'Province/State',
  standard_state_required: 'Province/State*',
};
