import type { texts as american } from './en_US';

/** Where Canada writes otherwise than the United States. */
export const texts: Partial<Record<keyof typeof american, string>> = {
  check_in_postal_code_format_error_message: 'Please enter a valid postal code',
  check_in_postal_code_required_error_message: 'Postal code is required',
  check_in_rental_contract_esign_terms_title: 'Acknowledgement of the Entire Contract',
  check_in_state_is_required_error_message: 'Province or issuing authority is required',
  clear_saved_res_modal_content:
    'The reservations saved in the app will be removed from this phone. They are not cancelled.',
  confirmation_reservation_was_canceled: 'Your reservation has been cancelled.',
  dashboard_clear_quickstart_alert_details:
    'Are you sure you want to clear your recent history? (Your favourite locations will not be removed.)',
  dashboard_history_cell_disabled_details:
    'For quicker reservations, turn your history tracking on to see your recent activity, like past searches and rentals or favourite locations.',
  delete_quickstart_favorite_title: 'Favourite Removed',
  delivery_collection_postal_field_title: 'Postal Code*',
  enrollment_postal_code_required_error_message: 'Postal code is required',
  info_modal_travel_purpose_title: 'Are you travelling for business or leisure?',
  invalid_zipcode_inline_error: 'Postal code is invalid',
  location_details_favorited_title: 'Remove Favourite',
  location_details_not_favorited_title: 'Add to Favourites',
  location_filter_rail_station_title: 'Rail Station',
  location_search_trains: 'RAIL STATIONS',
  locations_confirm_delete_recents_message:
    'Are you sure you want to clear your recent history? (Your favourite locations will not be removed.)',
  locations_empty_query_subtitle: 'Try searching using only a city name, postal code, or airport code.',
  locations_favorites_header_title: 'FAVOURITES',
  pcc_cancel_redemption_res_modal_message:
    'We’re sorry, but this reservation can’t be cancelled online. Please call us for assistance.',
  profile_edit_member_info_general_subdivision_title: 'Province/State*',
  quickstart_favorite_type: 'Favourite Location',
  reservation_cancel_call_prompt_message:
    'We’re sorry, but this reservation can’t be cancelled. Please call us for assistance.',
  reservation_cancel_success_message: 'Reservation Successfully Cancelled',
  reservation_review_travel_purpose_question: 'Are you travelling on behalf of #{name} for this rental?',
  standard_postal_code: 'Postal Code',
  standard_postal_code_required: 'Postal Code*',
  standard_state: 'Province/State',
  standard_state_required: 'Province/State*',
};
