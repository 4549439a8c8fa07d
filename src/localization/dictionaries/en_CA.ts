/*
 * Gives the Canadian English wording for those keys where it departs from that of the United
 * States: licence, favourite, cancelled, travelling, postal code, province. The keys keep their
 * American spelling, as they are names and not texts: `confirmation_reservation_was_canceled`
 * holds "cancelled". Placeholders such as `#{barcode}` and `#{name}` must stay letter for letter,
 * since the dictionary test compares them with what callers fill. The same test loads the finished
 * dictionary and refuses words such as "canceled", "favorite", "traveling" and "zip code", so an
 * American text that brings one in needs an entry here, unless no screen shows it.
 */
import type { Differences } from './en_GB';

/** Where Canada writes otherwise than the United States. */
const texts: Differences = {
  additional_info_license_plate: 'Licence Plate',
  check_in_confirm_arrival_expiring_dl_text_1: 'Your driver’s licence expires during your rental.',
  check_in_confirm_collection_instructions2_text:
    'Bring your driver’s licence and a payment card in your name. We’ll check them at the branch and hand you the keys.',
  check_in_confirm_delivery_instructions2_text:
    'Show us your driver’s licence and a payment card in your name. We’ll hand you the keys, and you’re on your way.',
  check_in_confirm_secure_instructions1_text: 'Bring your driver’s licence and a payment card in your name.',
  check_in_confirm_secure_instructions3_text:
    'We’ll check your driver’s licence there, and you’re on your way.',
  check_in_confirm_unsecure_instructions1_text:
    'Bring your driver’s licence and a payment card in your name.',
  check_in_dl_expiration_date_error_banner_bullet: 'Driver’s Licence Expiration Date',
  check_in_dl_expiry_error_message:
    'Your driver’s licence has expired. Please update the expiration date below to continue.',
  check_in_dl_issue_date_invalid_error_message: 'Driver’s licence issue date is invalid.',
  check_in_drivers_license_required_error_message: 'Driver’s licence number is required',
  check_in_postal_code_format_error_message: 'Please enter a valid postal code',
  check_in_postal_code_required_error_message: 'Postal code is required',
  check_in_rental_contract_esign_terms_title: 'Acknowledgement of the Entire Contract',
  check_in_search_for_a_profile_text_paragraph:
    'Enter your driver’s licence details, and we’ll fill in the rest if we know you. Already a member?',
  check_in_state_is_required_error_message: 'Province or issuing authority is required',
  clear_saved_res_modal_content:
    'The reservations saved in the app will be removed from this phone. They are not cancelled.',
  confirmation_reservation_was_canceled: 'Your reservation has been cancelled.',
  current_rental_license_plate: 'Licence Plate',
  dashboard_clear_quickstart_alert_details:
    'Are you sure you want to clear your recent history? (Your favourite locations will not be removed.)',
  dashboard_current_rental_vehicle_type_title: 'Make/Model (Colour)',
  dashboard_history_cell_disabled_details:
    'For quicker reservations, turn your history tracking on to see your recent activity, like past searches and rentals or favourite locations.',
  delete_quickstart_favorite_title: 'Favourite Removed',
  delivery_collection_postal_field_title: 'Postal Code*',
  dl_scanning_info: 'Scan the #{barcode} on the back of your driver’s licence',
  dl_scanning_issue_body:
    'Hold the camera steady and centre the barcode. Try turning on the flash if it’s too dark to scan.',
  enable_camera_permission_body:
    'To scan your licence, go to your phone’s settings and allow Kovara to use the camera.',
  enroll_drivers_license_required_error_message: 'Driver’s licence is required',
  enroll_license_info_header: 'Let’s start with your driver’s licence details.',
  enroll_license_issued_by: 'Licence Issued By',
  enroll_license_number: 'Driver’s Licence Number',
  enrollment_postal_code_required_error_message: 'Postal code is required',
  get_receipt_body_line_2:
    'Not a member? Enter the last name and driver’s licence number used for the rental.',
  get_receipt_driver_license: 'Driver’s Licence Number*',
  info_modal_travel_purpose_title: 'Are you travelling for business or leisure?',
  invalid_driverlicense_inline_error: 'Driver’s licence number is invalid',
  invalid_zipcode_inline_error: 'Postal code is invalid',
  late_news_cancelled_lost_text:
    'The connection broke while you were cancelling, and we can’t tell from here. Look for our confirmation email, or call us.',
  late_news_cancelled_lost_title: 'Is Your Reservation Cancelled?',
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
  post_checkin_confirm_driver_dl_number: 'Driver’s Licence Number',
  profile_drivers_license_header: 'DRIVER’S LICENCE',
  profile_edit_driver_license_title: 'Driver’s Licence Details',
  profile_edit_license_number_title: 'Driver’s Licence Number',
  profile_edit_member_info_general_subdivision_title: 'Province/State*',
  profile_edit_member_info_non_editable_name_details:
    'Your name must match your driver’s licence. If it has changed, call us and we’ll update it.',
  profile_edit_zip_title: 'Postal Code*',
  profile_license_number_title: 'Driver’s Licence Number',
  quickstart_favorite_type: 'Favourite Location',
  rental_checklist_driver_license: 'Bring your driver’s licence. The branch needs to see the original.',
  rental_checklist_driver_license_link: 'View Driver’s Licence Requirements',
  reservation_cancel_call_prompt_message:
    'We’re sorry, but this reservation can’t be cancelled. Please call us for assistance.',
  reservation_cancel_success_message: 'Reservation Successfully Cancelled',
  reservation_extras_RAP_long_description:
    'Roadside Assistance Protection (RAP) is optional; add it now or when you pick up the car. Where available it covers, day and night: lost keys, flat tires, lockouts, jump starts and a delivery of up to 3 gallons (about 11 litres) of fuel.',
  reservation_review_travel_purpose_question: 'Are you travelling on behalf of #{name} for this rental?',
  scan_dl_cta: 'Scan Driver’s Licence (Optional)',
  settings_about_row_licenses_title: 'Third-Party Licences',
  standard_drivers_license: 'Driver’s Licence',
  standard_drivers_license_required: 'Driver’s Licence Number*',
  standard_postal_code: 'Postal Code',
  standard_postal_code_required: 'Postal Code*',
  standard_state: 'Province/State',
  standard_state_required: 'Province/State*',
};

/**
 * A list of maps even with a single one, so a reader goes through the maps first and then through
 * their keys. A key can stand only once in `texts`, as TypeScript refuses a second in the same
 * literal, but it wouldn't notice the same key in another map of this list. Where a text gives a
 * measure twice, both must change together: 3 gallons are about 11.4 litres, hence the "about 11
 * litres" for roadside fuel. The asterisk that ends some labels belongs to the text, so "Postal
 * Code" and "Postal Code*" need separate keys.
 */
export const sections = [texts];
