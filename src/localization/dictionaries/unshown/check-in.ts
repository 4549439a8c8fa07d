/**
 * Maps each check-in key to its English text, from the confirmation of arrival, collection or
 * delivery through licence and payment errors to the charges. loadBuiltInDictionary merges this
 * section ahead of the language's own parts, so a key they lack shows this English wording under
 * that tag too, even de_DE. Lookup needs the exact key, including any bracketed suffix after a
 * space. Names inside #{...} must match the caller's parameters letter for letter, spaces
 * included, as in #{location location}; with duration 3, '#{duration} day(s)' becomes '3 day(s)',
 * and without a value '[missing value] day(s)'. Keys also feed the TextKey type, so renaming one
 * changes what that type admits.
 */
export const checkIn = {
  check_in_choose_protections_error_banner_title__1: 'Accept or decline these protections to continue:',
  check_in_confirmation_rental_tile_location: 'LOCATION',
  check_in_error_need_pay_method: 'Add a payment method to complete check-in.',
  check_in_line_item_rental_duration_title: '#{duration} day(s)',
  check_in_rental_esign_contract_title: 'Sign your rental agreement',
  'check_in_total_authorized_cell_title ((260227_KOV_MNT_FNCDEP_QRT2))':
    'Total To Be Authorised After Check-In',
  check_in_vehicle_day_count: '#{duration} day(s)',
  check_in_confirm_arrival_nav_title: 'Confirm arrival details',
  check_in_confirm_arrival_screen_text_paragraph:
    "Tell us when you'll arrive, and your vehicle will be ready.",
  check_in_confirm_arrival_screen_title: 'Confirm your arrival details',
  check_in_confirm_arrival_time_text_paragraph2: 'To choose another day, modify your reservation.',
  check_in_confirm_collection_instructions3_text: 'Look over the vehicle with us, and off you go.',
  check_in_confirm_collection_instructions3_title: 'Check your vehicle',
  check_in_confirm_delivery_instructions3_text: 'Look over the vehicle with us, and off you go.',
  check_in_confirm_delivery_instructions3_title: 'Check your vehicle',
  check_in_confirm_delivery_screen_text_paragraph: 'Check where and when we bring you the vehicle.',
  check_in_confirm_pickup_req_instructions1_text:
    "Be ready at the address you gave us. We'll drive you from there to the branch.",
  check_in_confirm_pickup_req_instructions1_title: "We'll pick you up",
  check_in_confirm_pickup_req_instructions2_text:
    'Bring your driving licence and a payment card in your name.',
  check_in_confirm_pickup_req_instructions2_title: 'Have your documents ready',
  check_in_confirm_pickup_screen_text_paragraph: 'Check where and when you pick up your vehicle.',
  check_in_confirm_reservation_nav_title: 'Confirm reservation',
  check_in_esign_addenda_error_text: 'Accept the local addendum to continue',
  check_in_esign_terms_error_text: 'Accept the terms and conditions to continue',
  check_in_payment_error_banner_title: 'Check your payment details:',
  check_in_payment_pay_info_modal_continue_cta: 'Continue',
  'check_in_review_estimated_charges_detailed_est_total ((260227_KOV_MNT_FNCDEP_QRT2))': 'Estimated Total',
  'check_in_review_estimated_charges_detailed_total_cell_subtitle ((260227_KOV_MNT_FNCDEP_QRT2))':
    'Your Estimated Charges',
  'check_in_review_estimated_charges_detailed_total_cell_title ((260227_KOV_MNT_FNCDEP_QRT2))':
    'Detailed Charges',
  'check_in_review_estimated_charges_nav_title ((260227_KOV_MNT_FNCDEP_QRT2))':
    'Review Your Estimated Charges',
  'check_in_review_estimated_charges_screen_title ((260227_KOV_MNT_FNCDEP_QRT2))': 'Review Estimated Charges',
  check_in_start_EU_corp_disclosure1: 'Travelling for work?',
  check_in_start_EU_corp_disclosure2:
    "Your company may pay for all or part of this rental. You'll see who pays what before you confirm.",
  checkin_dl_soft_fail_header: "We couldn't check your driving licence",
  checkin_welcome_screen_detail: 'Are your #{car_class} rental details still accurate?',
  checkin_welcome_screen_pickup: 'Pick-up',
  checkin_welcome_screen_return: 'Return',
  dnr_warning_view_text: "We can't complete your check-in online. Call us, and we'll help you.",
  drivers_license_hard_fail_cta: 'Call Us',
  drivers_license_hard_fail_title: "We can't accept this driving licence",
  frictionless_24hr_rental_return_banner_message:
    'Your rental is due for return on #{date} at #{time} at #{location location}. Confirm or modify your return details below.',
  frictionless_24hr_rental_return_banner_title: 'Your return is coming up',
  frictionless_customer_support: 'Customer support',
  frictionless_enrolled_checkin_banner_text: 'Check in now and go straight to your vehicle.',
  frictionless_enrolled_checkin_banner_title: 'Skip the counter',
  update_drivers_license_modal_copy:
    'The driving licence we have on file is no longer valid. Add your new one to continue.',
  update_drivers_license_modal_header: 'Update your driving licence',
};
