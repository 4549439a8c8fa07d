/** Texts that no screen shows, but whose placeholders the German dictionary spells in its own way. */
export const unshown = {
  car_class_details_transparency_total_na:
    'Die Abrechnung erfolgt in der Währung Ihres Reiseziels (#{currencyCode}). Ihre Bank kann dafür ein Entgelt berechnen.',
  confirmation_cancel_reservation_message:
    'Möchten Sie diese Reservierung wirklich stornieren? Es fällt eine Stornierungsgebühr von #{amount} an.',
  invoice_number: 'Rechnung: #{Invoice_Number}',
  rental_receipt_account_payment_type: 'Firmenkonto #{accountName}',
  enroll_long_form_step_title: 'SCHRITT #{Step}',
  call_support_one_way_pickup_button_title: 'ANMIETSTATION: #{location-Name}',
  call_support_one_way_return_button_title: 'RÜCKGABESTATION: #{location-Name}',
  call_support_round_trip_button_title: 'STATION ANRUFEN: #{location-Name}',
};
