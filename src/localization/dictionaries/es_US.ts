/*
 * Supplies Spanish wording for an app's screens as one flat object that maps message keys to
 * finished strings, and exports it inside a list. The import is type-only, so it is erased on
 * compilation: en_GB lends the shape the object is checked against, but no English text is loaded
 * from here. Markers such as #{date} in 'Vence: #{date}' sit in ordinary quotes, so JavaScript
 * leaves them as literal characters, and whoever displays the text has to fill them in. Keep each
 * marker's spelling when rewording a sentence, because its name is the only link to the value that
 * replaces it.
 */
import type { Differences } from './en_GB';

/** Where the United States write otherwise than Spain. */
const texts: Differences = {
  CID_contract_combination_dialog_text:
    'La promoción o el número de cuenta que eligió no se puede combinar con la cuenta de su perfil. ¿Quiere hacer esta reservación con la promoción o la cuenta elegida en lugar de la cuenta de su perfil?',
  LAC_Legal_Skip_Modal_header: 'Protección obligatoria',
  LAC_protection_0005:
    'Para recoger un vehículo en este país necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_AW:
    'Para recoger un vehículo en Aruba necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_CR:
    'Para recoger un vehículo en Costa Rica necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_DO:
    'Para recoger un vehículo en la República Dominicana necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_EC:
    'Para recoger un vehículo en Ecuador necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_GT:
    'Para recoger un vehículo en Guatemala necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_HN:
    'Para recoger un vehículo en Honduras necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_JM:
    'Para recoger un vehículo en Jamaica necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_MX:
    'Para recoger un vehículo en México necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_NI:
    'Para recoger un vehículo en Nicaragua necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_PA:
    'Para recoger un vehículo en Panamá necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_PE:
    'Para recoger un vehículo en Perú necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_0005_SV:
    'Para recoger un vehículo en El Salvador necesita la siguiente protección. Agréguela ahora o compruebe en el mostrador que ya la tiene.',
  LAC_protection_Skip_Modal_Add: 'Agregar',
  Login_error_text_one:
    'No pudimos iniciar su sesión. Revise su correo electrónico o número de miembro y su contraseña. Su contraseña debe:',
  Login_error_title: 'No se inició sesión',
  Login_reset_section_header_one: '¿Olvidó su correo o número de miembro?',
  Login_reset_section_header_two: '¿Olvidó su contraseña?',
  about_k_p_earn_points_detail: 'Gane un punto por cada dólar que gaste en un alquiler elegible.',
  about_k_p_gold_bonus_points: '15%',
  about_k_p_platinum_bonus_points: '20%',
  about_k_p_redeem_points_detail: 'Canjee sus puntos por días de alquiler gratis, desde 400 puntos por día.',
  about_k_p_silver_bonus_points: '10%',
  about_k_p_tier_benefits_title: 'Beneficios:',
  about_k_p_tier_bonus_points: 'Puntos adicionales*',
  about_k_p_tier_plus_membership: 'Membresía',
  about_k_p_tier_reach_title: 'Alquileres elegibles necesarios*:',
  about_k_p_tier_upgrade_plural: 'Mejoras de vehículo gratis por año',
  about_k_p_tiers_detail_second_line: 'más recompensas gana.',
  about_k_p_transfer_points_detail:
    'Comparta sus puntos con otro miembro. Llame a Servicio a miembros de Kovara Plus y nos encargamos.',
  about_points_redeeming_text:
    'Haga una reservación y canjee sus puntos al revisarla. Hay días gratis desde 400 puntos.',
  about_points_request_lost_message:
    'Los puntos de un alquiler pueden tardar hasta una semana en aparecer. ¿Todavía le faltan puntos? Llámenos y lo revisaremos.',
  about_points_request_lost_title: 'Solicitar puntos que faltan',
  account_on_profile_restart_message:
    '¿Desea usar la cuenta #{CID} asociada a su perfil? En ese caso, deberá empezar de nuevo la reservación.',
  account_vehicle_class_modal_body:
    'Lo sentimos, alguna de las clases de vehículo elegidas no está disponible con esta cuenta. Puede continuar sin ellas o quitar la cuenta de la reservación.',
  account_vehicle_class_modal_title: 'Clase no disponible con esta cuenta',
  add_card_navigation_title: 'Agregar tarjeta de crédito',
  add_payment_error_text:
    'La tarjeta de crédito no fue autorizada. No se le hizo ningún cargo. Vuelva a ingresar los datos de la tarjeta.',
  additional_info_add_information_button: 'Agregar sus datos',
  additional_info_add_your_prefix_text: 'Agregue lo siguiente:',
  additional_info_charged_class: 'Clase cobrada',
  additional_info_driven_class: 'Clase entregada',
  additional_info_license_plate: 'Placa',
  additional_info_not_provided: 'No proporcionado',
  additional_info_odometer_end: 'Odómetro al devolver',
  additional_info_odometer_start: 'Odómetro al recoger',
  additional_info_vehicle_details_title: 'Detalles del vehículo',
  additional_information_instructions_message:
    'Para continuar, ingrese los datos que solicita su cuenta corporativa.',
  after_hours_return_eligible_description:
    'Para devolver el vehículo fuera del horario de atención, consulte nuestras #{policy}.',
  after_hours_return_not_eligible_description:
    'Lo sentimos, esta oficina no acepta devoluciones fuera del horario de atención. Seleccione una hora de devolución dentro del horario.',
  alert_open_browser_text: 'Está por salir de la aplicación',
  alert_settings_button: 'Configuración',
  apppref_join_kovara_plus_link: 'Inscríbase en Kovara Plus',
  auto_save_contact_modal: 'Guardar información de contacto',
  auto_save_contact_modal_details:
    'La aplicación guarda en este teléfono el nombre, el correo electrónico y el número de teléfono de su reservación y los completa por usted la próxima vez. Si desactiva esta opción, se borran del teléfono.',
  autocomm_sms_contact_information_copy:
    'Usamos sus datos de contacto para administrar su alquiler. Más información en nuestra #{PrivacyPolicy}.',
  autocomm_sms_radio_buttons_title: '¿Desea recibir mensajes de texto sobre su alquiler?',
  autocomm_sms_subtitle:
    'Si elige “Sí”, podremos enviarle mensajes de texto automáticos sobre su alquiler. No es necesario que acepte para alquilar. La cantidad de mensajes depende de su alquiler, y pueden aplicarse tarifas por mensajes y datos. Responda STOP para cancelar o HELP para obtener ayuda. Consulte nuestra #{PrivacyPolicy} y los #{SMSTerms}.',
  autocomm_sms_terms: 'Términos de mensajes de texto',
  biometrics_signin_not_configured:
    'Este teléfono no tiene configurada la huella digital ni el reconocimiento facial. Configúrelos en el teléfono o inicie sesión con su contraseña.',
  biometrics_signin_question:
    '¿Quiere iniciar sesión más rápido con la huella digital o el reconocimiento facial?',
  calendar_event_title: 'Su alquiler de auto con Kovara - #{number}',
  call_customer_support: 'Llamar a servicio al cliente',
  call_support_call_center_button_subtitle: 'Para preguntas sobre reservaciones, alquileres y recibos',
  call_support_call_center_button_title: 'Servicio al cliente',
  camera_disabled_open_settings_cta: 'Abrir Configuración',
  car_class_mileage_limited: 'Millaje limitado',
  car_class_mileage_unlimited: 'Millaje ilimitado',
  car_select_filter_mileage: 'Millaje',
  check_in_abandon_modal_exit_cta: 'Sí, salir del registro',
  check_in_abandon_modal_resume_cta: 'No, continuar',
  check_in_abandon_modal_text:
    'Si sale ahora, perderá lo que haya avanzado en el registro previo de su próxima reservación.',
  check_in_add_driver_details_nav_title: 'Agregar datos del conductor',
  check_in_add_driver_details_screen_title: 'Agregue sus datos de conductor',
  check_in_add_payment_bottom_alert_text: 'Su información se enviará por una #{secure_connection}.',
  check_in_add_payment_bottom_text:
    'Necesitamos una tarjeta a nombre del arrendatario. Haremos una autorización de $0 para validarla.',
  check_in_add_payment_nav_title: 'Agregar forma de pago',
  check_in_address1_required_error_message: 'Ingrese su dirección',
  check_in_adjustments_section_title: 'Ajustes',
  check_in_change_lost_text:
    'Se abrió un registro previo en otra parte de la aplicación y este cambio terminó. Puede volver a hacerlo.',
  check_in_lost_text: 'Se abrió un registro previo en otra parte de la aplicación y este terminó.',
  check_in_lost_title: 'Su registro previo empieza de nuevo',
  check_in_checked_in_badge: 'REGISTRO HECHO',
  check_in_choose_extras_text_paragraph:
    'Agregue lo que necesite para el viaje o quite lo que no le haga falta.',
  check_in_choose_protections_error_banner_title: 'Acepte o rechace todas las protecciones para continuar.',
  check_in_choose_protections_esign_text:
    'Al continuar, confirma con su firma electrónica qué protecciones acepta y cuáles rechaza.',
  check_in_choose_protections_screen_title: 'Elija sus protecciones opcionales',
  check_in_choose_protections_text_paragraph:
    'Acepte o rechace cada protección. En los detalles puede ver qué cubre y qué no.',
  check_in_city_required_error_message: 'Ingrese su ciudad',
  check_in_confirm_arrival_expiring_dl_text_1: 'Su licencia de conducir vence durante el alquiler.',
  check_in_confirm_arrival_expiring_dl_text_2:
    'Renuévela antes de la recogida para poder manejar hasta la devolución.',
  check_in_confirm_arrival_reservation_time: 'Hora de la reservación*',
  check_in_confirm_arrival_time_text1_paragraph1:
    'En el registro previo, solo puede adelantar o atrasar su reservación',
  check_in_confirm_arrival_time_text2_paragraph1: 'un máximo de 4 horas',
  check_in_confirm_arrival_time_text3_paragraph1: 'con respecto a la hora prevista.',
  check_in_confirm_collection_instructions1_text:
    'Espérenos en la dirección que nos dio. Desde ahí iremos juntos a la oficina.',
  check_in_confirm_collection_instructions1_title: 'Pasamos por usted',
  check_in_confirm_collection_instructions2_text:
    'Traiga su licencia de conducir y una tarjeta de pago a su nombre. Las revisaremos en la oficina y le daremos las llaves.',
  check_in_confirm_collection_instructions2_title: 'Tenga listos sus documentos',
  check_in_confirm_delivery_instructions2_text:
    'Muéstrenos su licencia de conducir y una tarjeta de pago a su nombre. Le daremos las llaves y podrá salir.',
  check_in_confirm_delivery_instructions2_title: 'Tenga listos sus documentos',
  check_in_confirm_delivery_screen_title: 'Confirme los detalles de la entrega',
  check_in_confirm_pickup_screen_title: 'Confirme los detalles de la recogida',
  check_in_confirm_pickup_title: 'Confirme los detalles de la recogida',
  check_in_confirm_secure_instructions1_text:
    'Traiga su licencia de conducir y una tarjeta de pago a su nombre.',
  check_in_confirm_secure_instructions1_title: 'Tenga listos sus documentos',
  check_in_confirm_secure_instructions2_text:
    'Vaya directo al estacionamiento de Kovara. Nuestro equipo le mostrará su vehículo.',
  check_in_confirm_secure_instructions3_text: 'Ahí revisaremos su licencia de conducir y podrá salir.',
  check_in_confirm_secure_instructions3_title: 'Vaya a la salida',
  check_in_confirm_unsecure_instructions1_text:
    'Traiga su licencia de conducir y una tarjeta de pago a su nombre.',
  check_in_confirm_unsecure_instructions1_title: 'Tenga listos sus documentos',
  check_in_confirm_unsecure_instructions2_text:
    'Casi todo el papeleo está listo. Revisaremos sus documentos y le daremos las llaves.',
  check_in_confirm_unsecure_instructions2_title: 'Pase al mostrador',
  check_in_confirmation_make_change_text:
    'Llame al #{phone} para hablar con servicio al cliente. ¡Estamos aquí para ayudarle!',
  check_in_confirmation_make_change_title: '¿Necesita hacer un cambio?',
  check_in_confirmation_nav_title: 'Registro previo completado',
  check_in_confirmation_rental_tile_rental_agreement_title: 'Contrato de alquiler núm.:',
  check_in_confirmation_rental_tile_title: 'Detalles del alquiler',
  check_in_confirmation_text_top: 'Nos vemos pronto. Estos son los próximos pasos.',
  check_in_confirmation_title: '¡Registro previo listo!',
  check_in_credit_card_required_banner_text:
    'Agregue una tarjeta de crédito a su nombre para completar el registro previo.',
  check_in_credit_card_required_banner_title: 'Se requiere tarjeta de crédito.',
  check_in_cta: 'Hacer registro previo',
  check_in_data_security_callout1: 'Su información se enviará por una #{text}',
  check_in_date_of_birth_required_error_message: 'Ingrese su fecha de nacimiento',
  check_in_dl_exp_date_invalid_error_message: 'La fecha de vencimiento no es válida',
  check_in_dl_exp_date_required_error_message: 'Ingrese la fecha de vencimiento',
  check_in_dl_expiration_date_error_banner_bullet: 'Fecha de vencimiento de la licencia de conducir',
  check_in_dl_expired_error_message: 'Esta fecha de vencimiento no es válida',
  check_in_dl_expiry_error_message:
    'Su licencia de conducir venció. Actualice la fecha de vencimiento a continuación para seguir.',
  check_in_dl_issue_date_invalid_error_message:
    'La fecha de emisión de la licencia de conducir no es válida.',
  check_in_dl_issue_date_required_error_message: 'Ingrese la fecha de emisión',
  check_in_drivers_license_required_error_message: 'Ingrese el número de su licencia de conducir',
  check_in_email_required_error_message: 'Ingrese su correo electrónico',
  check_in_esign_terms_field_error: 'Para continuar, acepte los términos del alquiler',
  check_in_estimated_total_disclosure:
    '*Es una estimación según lo que eligió hasta ahora. El monto final se determina al devolver el vehículo.',
  check_in_estimated_total_text: 'Incluye impuestos y cargos',
  check_in_head_start_screen_title: 'Ya lleva ventaja',
  check_in_head_start_text_paragraph:
    'Ya tenemos sus datos de conductor. Verifique que sigan siendo correctos o actualícelos.',
  check_in_id_exp_date_invalid_error_message: 'La fecha de vencimiento no es válida',
  check_in_id_exp_date_required_error_message: 'Ingrese la fecha de vencimiento',
  check_in_id_number_character_limit:
    'El número de identificación o pasaporte no puede tener más de 15 caracteres',
  check_in_id_number_error_banner_bullet: 'Número de identificación o pasaporte',
  check_in_id_number_field_label: 'Número de identificación o pasaporte*',
  check_in_id_number_required_error_message: 'Ingrese el número de identificación o pasaporte',
  check_in_id_type_field_label: 'Tipo de identificación',
  check_in_id_type_national_id: 'Identificación nacional',
  check_in_included_protection: 'PROTECCIÓN INCLUIDA',
  check_in_mandatory_protection: 'PROTECCIÓN OBLIGATORIA',
  check_in_national_id_expiration_date_error_banner_bullet:
    'Fecha de vencimiento de la identificación nacional',
  check_in_national_id_passport_field_title: 'Identificación nacional/pasaporte',
  check_in_passport_expiration_date_error_banner_bullet: 'Fecha de vencimiento del pasaporte',
  check_in_payment_add_pay_method_cta: 'Agregar forma de pago',
  check_in_payment_confirm_complete_checkin_cta: 'Confirmar y completar registro',
  check_in_payment_confirmation_disclosure:
    'Al completar el registro previo, acepta el #{policy}. Es posible que en la recogida se le pida un #{deposit_info}.',
  check_in_payment_corp_charge_cell_text:
    '#{account} indicó que cubrirá los costos de su alquiler que se estiman a continuación.',
  check_in_payment_credit_card_disclosure1:
    'No se aceptan tarjetas de débito para este alquiler. La tarjeta de crédito debe estar a nombre del arrendatario.',
  check_in_payment_credit_card_disclosure2: 'Se requiere tarjeta de crédito.',
  check_in_payment_current_charge_cell_title: 'Cargos por pagar',
  check_in_payment_current_est_total: 'Total estimado por pagar',
  check_in_payment_details_nav_title: 'Detalles del pago',
  check_in_payment_details_screen_title: 'Revise los detalles del pago',
  check_in_payment_est_loyalty_redeem_disclosure:
    'Sus puntos pagan los días gratis. Los demás cargos corren por su cuenta.',
  check_in_payment_est_total_cell_corp_bill_text1:
    'Los cargos de su alquiler están #{paid_by_account} Según lo que eligió, pagará:',
  check_in_payment_est_total_cell_eu_prepay_text1:
    'Ya #{prepay} por su reservación. Según lo que eligió, pagará:',
  check_in_payment_est_total_cell_eu_prepay_text2: 'pagó #{price}',
  check_in_payment_est_total_cell_loyalty_text1: 'Va a canjear #{redemption} Según lo que eligió, pagará:',
  check_in_payment_est_total_disclosure:
    '*Es una estimación. El monto final se determina al devolver el vehículo.',
  check_in_payment_estimated_total_disclaimer_text:
    '*Es una estimación. El monto final se determina al devolver el vehículo.',
  check_in_payment_estimated_total_text:
    'No necesita agregar una forma de pago. Revise el total y complete el registro previo.',
  check_in_payment_eu_prepay_need_payment:
    'Ya pagó su alquiler. Todavía necesitamos una tarjeta de pago para el depósito y otros posibles cargos.',
  check_in_payment_pay_info_bullet1: 'Traiga una tarjeta de pago a nombre del arrendatario.',
  check_in_payment_pay_info_disclaimer:
    'Al continuar, acepta el total estimado de #{amount}. El monto final se determina al devolver el vehículo.',
  check_in_payment_pay_info_modal_add_pay_cta: 'Agregar forma de pago',
  check_in_payment_pay_info_modal_corp_gb_ie_text:
    'Agregue ahora una forma de pago o muéstrenos su tarjeta en la recogida.',
  check_in_payment_pay_info_modal_provide_in_person_cta: 'Mostrarla en la recogida',
  check_in_payment_review_due_cell_title: 'Monto por pagar',
  check_in_personal_info_text: 'Díganos dónde vive y cómo podemos comunicarnos con usted.',
  check_in_phone_number_required_error_message: 'Ingrese su número de teléfono',
  check_in_postal_code_format_error_message: 'Ingrese un código postal válido',
  check_in_postal_code_required_error_message: 'Ingrese su código postal',
  check_in_protection_section_title: 'Protecciones',
  check_in_rental_contract_continue_cta: 'Completar el registro',
  check_in_rental_contract_esign_continue_cta: 'Aceptar y completar',
  check_in_rental_contract_esign_terms: 'Acepto los #{terms}',
  check_in_rental_contract_owning_entity_label: 'Vehículo proporcionado por:',
  check_in_rental_contract_terms_link: 'Términos del alquiler',
  check_in_rental_contract_terms_text:
    'Consulte los #{termsConditions} que se aplican a su reservación. El contrato de alquiler se firma en la recogida.',
  check_in_rental_contract_terms_title: 'Términos de su alquiler',
  check_in_review_estimated_charges_deposit_info_modal_text:
    'En la recogida, la oficina puede hacer una autorización en su tarjeta para el depósito, además del total estimado. El monto depende de la oficina, del vehículo y de su forma de pago. Cuando devuelva el vehículo, liberaremos lo que quede del depósito una vez pagados todos los cargos. Su banco puede tardar unos días en mostrarlo.',
  check_in_review_estimated_charges_pay_info_disclaimer_text:
    'Al continuar, acepta el total estimado de #{amount}. El monto final se determina al devolver el vehículo.',
  check_in_search_choose_protections_nav_title: 'Elegir protecciones',
  check_in_search_for_a_profile_text_paragraph:
    'Ingrese los datos de su licencia de conducir y, si ya tenemos su perfil, completaremos el resto. ¿Es miembro?',
  check_in_servicing_branch_title: 'Su oficina',
  check_in_start_bullet_1: 'Confirme los detalles de su llegada',
  check_in_start_bullet_2: 'Elija sus extras y protecciones',
  check_in_start_credit_mop_disclosure1: 'Se requiere tarjeta de crédito.',
  check_in_start_credit_mop_disclosure2: 'No se aceptan tarjetas de débito para este alquiler.',
  check_in_start_esign_text: 'Al tocar “Hacer registro previo”, acepto estos',
  check_in_start_nav_title: 'Completar registro previo',
  check_in_start_screen_title: 'haga ahora su registro previo',
  check_in_taxes_fees_section_title: 'Impuestos y cargos',
  check_in_terms_error_banner_title2: 'Acepte los términos del alquiler',
  check_in_total_authorized_cell_title: 'Total que se autorizará tras el registro previo',
  check_in_view_confirmation_cta: 'VER CONFIRMACIÓN DEL REGISTRO',
  check_your_email_title_description: 'Ábralo para ver su alquiler. Lo enviamos a:',
  check_your_email_title_description_confirm:
    'Ábralo para confirmar o modificar su devolución. Lo enviamos a:',
  check_your_email_troubleshoot_description:
    'Puede tardar unos minutos en llegar. Revise también la carpeta de correo no deseado.',
  check_your_email_troubleshoot_header: '¿No recibió el correo?',
  check_your_messages_subtitle: 'Enlace enviado por mensaje',
  check_your_messages_title: 'Revise sus mensajes',
  check_your_messages_title_description: 'Ábralo para ver su alquiler. Lo enviamos a:',
  check_your_messages_title_description_confirm:
    'Ábralo para confirmar o modificar su devolución. Lo enviamos a:',
  check_your_messages_troubleshoot_description:
    'Puede tardar unos minutos en llegar. Revise que su teléfono tenga señal.',
  check_your_messages_troubleshoot_header: '¿No recibió el mensaje?',
  checkin_payment_rental_details_section_title: 'Detalles del alquiler',
  checkin_payment_vehicle_upgrade_price_callout:
    'por solo #{difference} más en su alquiler (total de #{total} con impuestos y cargos)',
  checkin_vehicle_upgrade_price_callout:
    'por solo #{difference} más en su alquiler (total de #{total} con impuestos y cargos)',
  checkin_vehicle_upgraded_callout: '¡Disfrute de su mejora!',
  choose_your_rate_pay_later_title: 'Pagar después',
  choose_your_rate_total_cost: 'Costo total',
  class_details_fees_learn_more: 'Más sobre impuestos y cargos',
  class_details_fees_title: 'Impuestos y cargos',
  class_details_make_model_annotation:
    '*La imagen es un ejemplo de esta clase. Puede recibir un modelo comparable con características similares.',
  class_details_taxes_fees_summary_title: 'Impuestos y cargos',
  class_select_discount_subtitle: 'Los precios incluyen los beneficios de esta cuenta.',
  class_select_discount_unavailable_subtitle:
    'No es válido para esta reservación, por lo que los precios no lo incluyen.',
  clear_saved_res: 'Borrar reservaciones guardadas',
  clear_saved_res_modal_content:
    'Las reservaciones guardadas en la aplicación se eliminarán de este teléfono. Esto no las cancela.',
  clear_saved_res_modal_title: '¿Borrar las reservaciones guardadas?',
  clear_saved_res_tooltip_content:
    'Elimina de este teléfono las reservaciones guardadas en la aplicación. Sus reservaciones siguen siendo válidas y puede volver a buscarlas con el número de confirmación.',
  common_error_tovo_reset_password_token_missing:
    'Hay un problema con su sesión. Vuelva a abrir el enlace del correo para restablecer la contraseña.',
  company_charges_disclaimer:
    '#{companyname} indicó que cubrirá los costos de su alquiler que se estiman a continuación.',
  company_total_charges_disclaimer:
    'Es una estimación. El monto final se determina al devolver el vehículo. ¿Tiene preguntas? Llame a la oficina de devolución: #{Branch}',
  complete_enrollment_initiate: 'Completar la inscripción',
  confirm_its_you_phone_disclaimer:
    'Al continuar, acepta recibir en este número un único mensaje de texto automático de Kovara con un enlace a su alquiler. Pueden aplicarse tarifas de mensajes y datos.',
  confirm_its_you_phone_rb: 'Mensaje de texto',
  confirm_modify_deeplink_account_mismatch_message:
    'Lo sentimos, este alquiler pertenece a una cuenta distinta de la que está usando. Cierre sesión e intente de nuevo.',
  confirm_my_return_details:
    'Si todo está bien, confirme su devolución. Si cambiaron sus planes, avísenos ahora.',
  confirm_my_return_name: 'Hola, #{name}. Revise los detalles de su devolución.',
  confirmation_ada_callout: 'Reservó equipo adaptado o un artículo con disponibilidad limitada.',
  confirmation_ada_callout_description:
    'Nos comunicaremos con usted para confirmar los detalles. Para hacer cambios, modifique la reservación en línea o llámenos al #{phone number}.',
  confirmation_cancel_contract_success_message:
    'Los responsables de viajes de #{contract_name} recibieron por correo electrónico los datos de este alquiler.',
  confirmation_cancel_contract_yes_button_title: 'Sí, cancelar la reservación',
  confirmation_cancel_reservation_title: 'Cancelar la reservación',
  confirmation_email_message: 'Le enviamos un correo electrónico con los datos de su reservación.',
  confirmation_header_below_title_text_check_in_eligible:
    'Complete ya el registro previo y salga antes a la carretera.',
  confirmation_header_calendar_button_title: 'Agregar al calendario',
  confirmation_header_calendar_toast_success: 'Se agregó al calendario',
  confirmation_header_title_checked_in: '¡Registro previo listo!',
  confirmation_header_title_first_line_check_in_eligible: '¡Ya puede completar el registro de su alquiler!',
  confirmation_limited_advance_notice_banner_description:
    'La oficina necesita tiempo para preparar su selección. Llame al #{phone_number} para confirmar los datos de su reservación.',
  confirmation_limited_advance_notice_banner_title: 'Llame para confirmar su reservación',
  confirmation_limited_inventory_callout: 'Reservó un vehículo o equipo con disponibilidad limitada.',
  confirmation_limited_inventory_callout_description:
    'Nos comunicaremos con usted para confirmar todos los datos de su reservación.',
  confirmation_limited_inventory_vehicle_callout: 'Reservó un vehículo con disponibilidad limitada.',
  confirmation_manage_reservation_title: 'Modificar/Cancelar/Administrar',
  confirmation_rating_rate_us_button_title: 'Calificar la aplicación',
  confirmation_rating_subtitle:
    '¡Esperamos que sí! Su opinión nos ayuda a atender mejor a todos nuestros clientes. ¿Nos calificaría en la tienda de aplicaciones?',
  confirmation_reservation_was_canceled: 'Su reservación fue cancelada.',
  cp_cannot_contain_condition: 'no contener la palabra “password”',
  cp_cannot_contain_fn_ln_condition: 'no contener su nombre ni su apellido',
  cp_successfully_changed: 'Se cambió su contraseña.',
  currency_conversion_details_modal_body_NA_domain:
    'Los precios en su moneda son solo de referencia. El cargo se hará en la moneda de su destino, por lo que el monto en su estado de cuenta puede ser distinto.',
  currency_conversion_details_modal_body_prepay_reliable:
    'Si paga ahora, el cargo se hace en la moneda local. Si paga después, verá el monto en la moneda de su destino y una estimación en la suya. El cargo se hará entonces en la moneda de su destino.',
  currency_conversion_details_modal_body_prepay_volatile:
    'Si paga ahora, el cargo se hace en la moneda local. Si paga después, se hace en la moneda de su destino. El monto en su moneda es una estimación y varía con el tipo de cambio.',
  current_rental_license_plate: 'Placa',
  current_rental_return_details: 'DETALLES DE LA DEVOLUCIÓN',
  customer_support_disabilities_details:
    'Para vehículos adaptados, equipo y otras necesidades de accesibilidad',
  customer_support_header_prefix: '¿Cómo podemos ayudarle?',
  customer_support_kplus_details: 'Para preguntas sobre su membresía, sus puntos y sus recompensas',
  customer_support_navigation_title: 'Ayuda y servicio al cliente',
  customer_support_roadside_details: 'Si tiene una avería, un accidente o una llanta ponchada',
  dashboard_call_support_text:
    '¿Tiene alguna pregunta sobre una reservación o un alquiler? Nuestro equipo le ayudará con gusto.',
  dashboard_call_support_title: 'Llamar a servicio al cliente',
  dashboard_current_rental_extend_rental_button_title: 'Extender alquiler',
  dashboard_extend_rental_details:
    '¿Necesita más tiempo? Le ayudamos con gusto. Llámenos para extender su alquiler.',
  dashboard_history_cell_enabled_details:
    'Aquí aparecerán sus búsquedas recientes para que sus próximas reservaciones sean aún más rápidas.',
  dashboard_loyalty_prompt_cell_button_title: 'Inscribirse',
  dashboard_loyalty_prompt_cell_details: 'Gane puntos para obtener alquileres gratis.',
  dashboard_search_title: 'Hacer una reservación',
  dashboard_upcoming_rental_cell_check_in_text:
    'Complete ya el registro previo y salga antes a la carretera.',
  dashboard_upcoming_rental_cell_check_in_title: '¡Ya puede hacer el registro previo!',
  dashboard_upcoming_rental_cell_delivery_title: 'Detalles de la entrega',
  dashboard_upcoming_rental_cell_pickup_title: 'Detalles de la recogida',
  deals_nodeal_cta: 'Hacer una reservación',
  deals_toast: 'Se aplicó el código promocional.',
  deeplink_reset_password_password_required: 'Ingrese una contraseña',
  delivery_collection_collection_address_section_title: 'Dirección de recolección',
  delivery_collection_collection_details_section_title: 'DATOS DE LA RECOLECCIÓN',
  delivery_collection_header_charges_title: 'Puede tener un costo adicional.',
  delivery_collection_header_title: 'Entrega y recolección',
  delivery_collection_row_collection_details_title: 'RECOLECCIÓN',
  delivery_collections_title: 'Agregar entrega o recolección',
  dl_scanning_header: 'Escaneo de la licencia de conducir',
  dl_scanning_info: 'Escanee el #{barcode} al reverso de su licencia de conducir',
  duplicate_email_error_modal_cta2: 'Volver a la inscripción',
  eligible_with_my_pickup_location_modal_body2:
    'Los alquileres de solo ida solo son posibles entre ciertas oficinas.',
  eligible_with_my_pickup_location_modal_title:
    'Muestra solo las oficinas de devolución que aceptan alquileres de solo ida desde su oficina de recogida.',
  email_required_modal_text1:
    'Necesitamos una nueva dirección de correo electrónico para su cuenta Kovara Plus. La que tenemos ya no se puede usar.',
  email_required_modal_text2:
    'Ingrese una dirección que solo use usted. Ahí le enviaremos sus confirmaciones y recibos.',
  enable_camera_permission_body:
    'Para escanear su licencia, vaya a la configuración del teléfono y permita que Kovara use la cámara.',
  enroll_account_exists_title:
    'Qué gusto verle de nuevo. Ya es miembro de Kovara Plus. Inicie sesión para continuar.',
  enroll_confirmation_bullet_one: 'Administrar sus reservaciones',
  enroll_confirmation_continue_action: 'Comenzar',
  enroll_confirmation_title: '¡Bienvenido a Kovara Plus!',
  enroll_confirmation_view_kplus_benefits: 'Ver todos los beneficios de Kovara Plus',
  enroll_date_of_birth_required_error_message: 'Ingrese su fecha de nacimiento',
  enroll_dl_exp_date_required_error_message: 'Ingrese la fecha de vencimiento',
  enroll_dl_issue_date_required_error_message: 'Ingrese la fecha de emisión',
  enroll_drivers_license_required_error_message: 'Ingrese el número de su licencia de conducir',
  enroll_exit_dialog_title: 'Salir de la inscripción',
  enroll_expiration_date: 'Fecha de vencimiento',
  enroll_field_validation_message: 'Revise que estos datos sean correctos:',
  enroll_first_name_required_error_message: 'Ingrese su nombre',
  enroll_join_action: 'Inscribirse',
  enroll_keep_this_address:
    'Usted ya alquiló con nosotros. ¿Quiere usar la dirección que tenemos registrada?',
  enroll_last_name: 'Apellido',
  enroll_last_name_min_length_error_message: 'El apellido debe tener al menos 2 caracteres',
  enroll_last_name_required_error_message: 'Ingrese su apellido',
  enroll_license_info_header: 'Comencemos con los datos de su licencia de conducir.',
  enroll_license_issued_by: 'Licencia emitida en',
  enroll_license_number: 'Número de licencia de conducir',
  enroll_long_form_title: 'Inscríbase',
  enroll_third_step_title:
    '¡Ya casi termina! Solo faltan su teléfono, su correo electrónico y una contraseña.',
  enroll_window_title: 'Inscríbase en Kovara Plus',
  enrollment_address1_required_error_message: 'Ingrese su dirección',
  enrollment_city_required_error_message: 'Ingrese su ciudad',
  enrollment_email_required_error_message: 'Ingrese su correo electrónico',
  enrollment_notice_of_financial_incentive: 'Aviso de incentivo financiero',
  enrollment_password_required_error_message: 'Ingrese una contraseña',
  enrollment_postal_code_required_error_message: 'Ingrese su código postal',
  enrollment_required: 'Necesario para completar la inscripción',
  enrollment_required_error_message: 'Ingrese su número de teléfono',
  estimated_payment_disclaimer: 'Es una estimación. El monto final se determina al devolver el vehículo.',
  extras_ada_limited_advance_notice_modal_body:
    'Su selección: #{item}. Antes de que maneje, un instalador certificado debe hacer o revisar la instalación. Para confirmar su reservación, #{call_instruction}.',
  extras_ada_limited_advance_notice_modal_body_call: 'llame al #{phone_number} con su número de reservación',
  extras_adaptive_equipment_modal_description_new:
    'Su selección: #{item}. El vehículo puede manejarse de otra forma, y un instalador certificado debe hacer o revisar la instalación. Nos comunicaremos con usted para confirmar todos los datos de su reservación.',
  extras_adaptive_equipment_section_banner:
    'Instalamos los dispositivos adaptados sin cargo. Nos comunicaremos con usted para confirmar los detalles.',
  extras_lost_title: 'Sus extras cambiaron',
  extras_on_request_modal_description:
    'Tenemos pocas unidades. Después de reservar, nos comunicaremos con usted para confirmar la disponibilidad.',
  extras_protections_continue_to_equipment_cta: 'Continuar al equipo',
  extras_protections_disclaimer_section_description:
    'También puede agregar protecciones en el mostrador al recoger el vehículo.',
  extras_protections_disclaimer_section_title: '¿Aún no se decide?',
  extras_protections_no_selections_message: 'Sin protecciones elegidas',
  extras_protections_page_level_disclosure_text:
    'Al continuar, confirma que leyó la información sobre las protecciones. Son opcionales, y es posible que su seguro o su tarjeta de crédito ya lo cubran.',
  extras_protections_product_level_disclosure_text: 'Al elegirla, confirma que leyó los detalles.',
  faceid_signin_subtitle: 'Puede cambiarlo más adelante en la configuración de la aplicación.',
  fingerprint_signin_one: '¿Quiere iniciar sesión más rápido con su huella digital?',
  fingerprint_signin_two: 'Puede cambiarlo más adelante en la configuración de la aplicación.',
  flight_details_screen_title: 'Agregar datos del vuelo',
  forgot_password_email_sent_message:
    'Revise su correo. Le enviamos un enlace para restablecer su contraseña.',
  forgot_password_helper_member_number:
    'Su número de miembro aparece en todos los correos de Kovara Plus que le enviamos. ¿No encuentra ninguno? Llámenos y le ayudamos.',
  forgot_password_instructions_message:
    'Para restablecer su contraseña, ingrese su nombre y su correo electrónico.',
  forgot_password_last_name_title: 'Apellido',
  gdpr_marketing_optin_lang:
    'Si se suscribe a los correos promocionales, acepta que Kovara le envíe por correo electrónico ofertas, novedades y encuestas, y que use sus datos de contacto y su historial de alquileres para mostrarle publicidad a su medida, también en otros sitios web y redes sociales. Su consentimiento es voluntario. Puede retirarlo en cualquier momento con el enlace para cancelar la suscripción que incluye cada uno de estos correos o comunicándose con nosotros. Para saber cómo usamos sus datos y qué derechos tiene, consulte nuestra #{policies}.',
  gdpr_my_profile: '*Necesario para mantener su membresía',
  gdpr_res_flow: '*Necesario para completar la reservación',
  general_prepay_policies: 'Términos del pago anticipado',
  get_receipt_body_line_2:
    '¿No es miembro? Ingrese el apellido y el número de licencia de conducir que usó para el alquiler.',
  get_receipt_driver_license: 'Número de licencia de conducir*',
  get_receipt_error_line_1: 'No encontramos recibos con estos datos.',
  get_receipt_last_name: 'Apellido*',
  hosted_prepay_page_error_pay_later_cta: 'Pagar después',
  hosted_prepay_page_error_text:
    'La tarjeta de crédito no fue autorizada. No se le hizo ningún cargo. Vuelva a ingresar los datos de la tarjeta.',
  info_modal_forgot_confirmation_details:
    'Su número de confirmación está en el correo de confirmación. ¿No lo encuentra? Toque “Continuar” para llamarnos al #{phone_number}.',
  info_modal_mismatch_account_details: 'Pida a su responsable de viajes que agregue esta cuenta a su perfil.',
  info_modal_travel_purpose_first_button: 'Negocios',
  info_modal_travel_purpose_second_button: 'Placer',
  info_modal_travel_purpose_title: '¿Viaja por negocios o por placer?',
  info_modal_velmora_title: 'Lo sentimos, todavía no hay oficinas de Kovara en esta área.',
  invalid_driverlicense_inline_error: 'El número de la licencia de conducir no es válido',
  invoice_rental_number: 'Contrato de alquiler núm. #{rental_number}',
  invoice_saved_photo: 'El recibo se guardó en sus fotos.',
  kcars_reservation_modify_call_prompt_message:
    'Lo sentimos, ahora no podemos modificar esta reservación. Cancélela y vuelva a reservar, o llámenos para que le ayudemos.',
  key_facts_additional_liabilities_cleaning_fee: 'Cargo por limpieza',
  key_facts_additional_liabilities_collection_fee: 'Cargo por recolección del vehículo',
  key_facts_additional_liabilities_modification_charges: 'Cargos por cambios en la reservación',
  key_facts_additional_rental_policies_title: 'Otras políticas de alquiler',
  key_facts_contact_information_branch:
    'Si tiene preguntas sobre su alquiler, comuníquese con la oficina donde recoge el vehículo.',
  key_facts_damage_theft:
    'Durante el alquiler, usted es responsable de los daños, la pérdida y el robo del vehículo. Si su alquiler incluye exención por daños o protección contra robo, en los casos cubiertos paga como máximo el deducible. El monto del deducible y las excepciones figuran en su contrato de alquiler.',
  key_facts_equipment_products_title: 'Equipo',
  key_facts_eu_road_traffic_rules_link: 'Reglas de tránsito en la UE',
  key_facts_no_equipment: 'No hay equipo opcional para este alquiler.',
  key_facts_no_included_equipment: 'Este alquiler no incluye equipo.',
  key_facts_no_included_protections: 'Este alquiler no incluye protecciones.',
  key_facts_no_protections: 'No hay protecciones opcionales para este alquiler.',
  key_facts_optional_bookable_protections_subtitle: 'Disponible con un costo adicional:',
  key_facts_optional_equipment_subtitle: 'Disponible con un costo adicional:',
  key_facts_protection_products_title: 'Protecciones',
  key_facts_rules_of_the_road_traffic_laws:
    'Las reglas de tránsito cambian de un país a otro. Consulte las de su ruta antes de salir.',
  key_facts_rules_of_the_road_view: 'Ver las reglas de tránsito',
  key_facts_summary_section:
    'Este resumen muestra qué incluye su alquiler, qué no incluye y qué puede tener un costo adicional. No reemplaza el contrato de alquiler, que es el documento vinculante. Los cargos por multas, limpieza o devolución tardía, entre otros, figuran aquí: #{policy}.',
  key_facts_uk_road_traffic_rules_link: 'Reglas de tránsito en el Reino Unido',
  late_news_booked_lost_title: '¿Se hizo su reservación?',
  late_news_booked_text:
    'La respuesta tardó, pero la reservación llegó. Esto es lo que está reservado. Aquí puede cambiarlo o cancelarlo.',
  late_news_booked_title: 'Su reservación ya está hecha',
  late_news_cancelled_lost_title: '¿Se canceló su reservación?',
  late_news_card_lost_text:
    'La conexión se cortó mientras agregaba una tarjeta. Revise sus formas de pago antes de agregarla de nuevo.',
  late_news_card_text:
    'La conexión se cortó mientras agregaba una tarjeta, pero se guardó. La encontrará entre sus formas de pago y ahora puede agregar otra.',
  late_news_changed_lost_title: '¿Se cambió su reservación?',
  late_news_changed_title: 'Su reservación, tal como está',
  late_news_signed_out_text:
    'La respuesta tardó, pero todo llegó bien. Inicie sesión para ver su reservación.',
  legal_converted_amounts_disclaimer:
    '**Los montos convertidos son estimados y pueden variar con el tipo de cambio.',
  legal_redemption_disclaimer:
    'Los puntos solo cubren la tarifa base y, como máximo, los días que se cobran a esa tarifa. Se descuentan cuando se confirma la reservación.',
  location_details_info_header: 'DETALLES DE LA OFICINA',
  location_details_more_policies: 'Más políticas',
  location_details_not_favorited_title: 'Agregar a favoritas',
  location_details_pickup_body:
    '¿Quiere que lo llevemos a la oficina? Reserve primero el vehículo y llame después a la oficina. El servicio no se ofrece en todas partes y depende de las condiciones de cada oficina.',
  location_details_pickup_title: 'Pasamos por usted',
  location_details_policies_header: 'POLÍTICAS',
  location_details_start_reservation_title: 'Hacer una reservación',
  location_details_title: 'Detalles de la oficina',
  location_filter_cities_title: 'Ciudades/áreas',
  location_filter_truck_title: 'Camiones',
  location_filters_select_date_time_error:
    'Para filtrar, seleccione las fechas y horas de recogida y devolución.',
  location_permission_alert_modal_description:
    'Esta función necesita acceso a su ubicación en todo momento. En la configuración del teléfono, permita que la aplicación use la ubicación todo el tiempo.',
  location_permission_alert_modal_settings_cta: 'Configuración',
  location_prompt_description:
    'Active esta función y permita el acceso a la ubicación todo el tiempo. Recibirá avisos justo cuando los necesite, por ejemplo, cómo devolver el vehículo cuando esté cerca de la oficina de devolución.',
  location_search_cities: 'CIUDADES/ÁREAS',
  location_search_truck_rental: 'CAMIONES',
  location_services_always_denied_error:
    'La aplicación no puede ver dónde está. Permita el acceso a la ubicación en la configuración del teléfono para encontrar oficinas cercanas.',
  locations_empty_query_subtitle: 'Intente buscar solo por ciudad, código postal o código de aeropuerto.',
  locations_empty_query_title: 'Lo sentimos, no encontramos ninguna oficina para “#{query}”.',
  locations_map_fallback_title:
    'Lo sentimos, no encontramos ninguna oficina en esta área. Intente buscar en un área más amplia.',
  locations_map_sold_out: 'Agotado: elija otra oficina',
  login_email_or_member_number_required: 'Ingrese su correo electrónico o número de miembro',
  login_first_name_required_error_message: 'Ingrese su nombre',
  login_last_name_required_error_message: 'Ingrese su apellido',
  login_password_required_error_message: 'Ingrese su contraseña',
  login_sign_up_title: 'Inscríbase',
  login_stay_signed_in_label: 'Mantener la sesión abierta',
  lookup_rental_consent_disclaimer:
    'Al continuar, acepta recibir en este número un único mensaje de texto automático de Kovara con un enlace a su alquiler. Pueden aplicarse tarifas de mensajes y datos.',
  lookup_rental_email_disclaimer: 'Use el correo que dio para el alquiler. Le enviaremos un enlace.',
  lookup_rental_last_name: 'Apellido*',
  lookup_rental_not_found: 'No encontramos este alquiler.',
  lookup_rental_phone_disclaimer:
    'Use el teléfono que dio para el alquiler. Le enviaremos un enlace por mensaje de texto.',
  lookup_rental_pickedup_vehicle_link: 'Ya recogí mi vehículo',
  lookup_rental_upcoming_reservation_link: 'Tengo una reservación próxima',
  mapview_enter_dates_times_black_tooltip: 'Ingrese las fechas y horas para ver resultados exactos.',
  mapview_one_way_not_eligible_find_return_location_error:
    'Busque una oficina de devolución que acepte alquileres de solo ida desde su oficina de recogida.',
  mapview_pickup_location_not_supported_yellow_tooltip:
    'El vehículo que recoja en esta oficina no se puede devolver en otra.',
  mapview_return_location_not_supported_yellow_tooltip:
    'Esta oficina no acepta alquileres de solo ida desde su oficina de recogida.',
  mapview_try_diferent_search_link: 'Intente en otra área',
  menu_customer_support: 'Ayuda y servicio al cliente',
  menu_learn_about_rewards: 'Recompensas y beneficios',
  menu_rewards_and_benefits: 'Mis recompensas y beneficios',
  menu_section_reservations_location_search: 'RESERVACIONES Y OFICINAS',
  menu_settings: 'Configuración',
  menu_start_a_reservation: 'Hacer una reservación',
  message_sent: 'Mensaje enviado',
  message_sent_max_attempt_error:
    'Por ahora no podemos enviarle más mensajes de texto. Pruebe otro método de búsqueda.',
  modal_analytics_reminder_change_settings_button: 'Cambiar configuración de privacidad',
  modal_analytics_reminder_details:
    'Recopilamos datos sobre cómo usa la aplicación para mejorarla. Toque “Continuar” para seguir permitiéndolo o cambie su configuración de privacidad. Puede hacerlo en cualquier momento en la configuración de la aplicación.',
  modify_reservation_prepay_default_warning_text: 'Elija los datos que desea modificar.',
  modify_reservation_prepay_dialog_keep_current: 'NO, MANTENER LA RESERVACIÓN',
  modify_reservation_prepay_dialog_text:
    'Cuando termine los cambios, le reembolsaremos el monto pagado y le cobraremos el nuevo total del alquiler. Las tarifas y los precios pueden variar.',
  modify_reservation_prepay_dialog_title: '¿Seguro que desea modificar esta reservación?',
  modify_reservation_prepay_original_amount: 'Monto original reembolsable:',
  modify_reservation_prepay_warning_text:
    'Revise los cambios de su alquiler. Cuando los envíe, le reembolsaremos el monto pagado y le cobraremos el nuevo total.',
  modify_return_cost_disclaimer:
    'Cambiar la fecha o la hora de devolución puede modificar el costo de su alquiler. Verá el nuevo total antes de enviar los cambios.',
  modify_return_duration_exceeded: 'DURACIÓN EXCEDIDA',
  modify_return_employee_rental:
    'Lo sentimos, esa fecha excede la duración máxima del alquiler, que es de #{days} días. Para continuar, elija a más tardar el #{date}.',
  modify_return_family_rental:
    'Lo sentimos, con su tarifa con descuento el alquiler puede durar como máximo #{days} días. Para continuar, elija una fecha de devolución a más tardar el #{date}.',
  modify_return_time_max_duration: 'Duración máxima excedida',
  more_list_section_message: 'Estas oficinas no coinciden con todos los filtros.',
  my_profile_dnr_text:
    'Hay un asunto pendiente en su cuenta y no podemos alquilarle un vehículo hasta que se resuelva. Comuníquese con nosotros y le ayudaremos.',
  my_rentals_check_in_eligible_message: 'Haga el registro previo y ahorre tiempo en el mostrador.',
  no_locations_modal_title: 'No se encontraron oficinas',
  no_vehicle_classes_avail_body:
    'Lo sentimos, la clase de vehículo elegida no está disponible en esta oficina. Consulte la disponibilidad en oficinas cercanas o vea las demás clases de esta oficina.',
  no_vehicle_classes_avail_title: 'Clase no disponible en esta oficina',
  notice_of_financial_incentive_policy_screen_title: 'Aviso de incentivo financiero',
  notification_check_in_eligible_body: 'Haga ahora el registro previo y ahorre tiempo en el mostrador.',
  notification_check_in_eligible_title: 'Registro previo disponible',
  notification_prompt_bullet_point_one: 'Manténgase al tanto de su alquiler.',
  notification_prompt_title: 'Siga de cerca su alquiler con las notificaciones y la ubicación',
  notification_settings_rental_assistant_details:
    'La aplicación reconoce cuándo está cerca de las oficinas de su alquiler. Entonces le muestra lo que necesita, como el camino desde la terminal o la devolución fuera del horario de atención.',
  notifications_after_hours_alert_message:
    '¿Devuelve el vehículo fuera del horario de atención? Vea cómo hacerlo en esta oficina.',
  notifications_current_rental_alert_message:
    'Hola, #{name}: su alquiler está por terminar. Hora de devolución: #{time}.',
  notifications_disabled_message:
    'Active las notificaciones de Kovara en la configuración del teléfono para recibir recordatorios.',
  offer_changed_text:
    'Uno de sus cambios se guardó aunque falló la conexión. Total actual: #{total}. Revise la reservación antes de continuar.',
  offer_changed_title: 'Su reservación cambió',
  on_rent_additional_cost: 'Diferencia de costo',
  on_rent_modified_return_details: 'NUEVOS DETALLES DE DEVOLUCIÓN',
  on_rent_payment_company_account_name: 'Cuenta corporativa',
  on_rent_protection_products_subtitle: 'Protección',
  on_request_vehicle_modal_body:
    'Tenemos pocos vehículos de esta clase. Después de reservar, nos comunicaremos con usted para confirmar la disponibilidad.',
  onboarding_scene1_title: 'Aproveche más la aplicación con Kovara Plus®',
  onboarding_scene4_title: 'Gane puntos para obtener días gratis',
  past_rental_start_res: 'Hacer una reservación',
  payment_charge_EU_disclaimer: 'Al enviar los cambios, se cobrará un monto de #{amount} en su tarjeta.',
  payment_charge_disclaimer: 'Al enviar los cambios, se #{authorized} un monto de #{amount} en su tarjeta.',
  payment_options_modal_info_pay_later_description:
    'Paga en el mostrador al recoger el vehículo. Cancele cuando quiera.',
  payment_options_modal_info_pay_later_description_volatile:
    'Paga en el mostrador, en la moneda de su destino, al recoger el vehículo. Cancele cuando quiera.',
  payment_options_modal_info_pay_later_title: 'Pagar después',
  payment_options_modal_info_prepay_description:
    'El cargo se hace a su tarjeta de crédito al reservar. Si cancela hasta 3 días antes del inicio del alquiler, le reembolsamos todo.',
  payment_taxes_fees_subtitle: 'Impuestos y cargos',
  pcc_cancel_redemption_res_modal_message:
    'Lo sentimos, esta reservación no se puede cancelar en línea. Llámenos y le ayudaremos.',
  pcc_cancel_redemption_res_modal_title: 'Llame para cancelar la reservación',
  pin_auth_instructions_message:
    'Para usar su cuenta corporativa, ingrese los tres primeros caracteres del nombre de su empresa o su PIN.',
  pin_auth_navigation_title: 'Ingrese su PIN',
  points_redemption_modal_message:
    'Si reservó con puntos y devolvió el vehículo antes de tiempo, los puntos que no usó no se acreditan automáticamente. Cuando reciba el recibo final, pida que se los acrediten a Servicio a miembros de Kovara Plus.',
  policies_title: 'Políticas de la oficina',
  policy_details_title: 'Políticas',
  post_check_in_adjustment_section_title: 'Cuenta corporativa',
  post_checkin_cancel_modal_content:
    'Se cancelarán el registro previo y la reservación. ¿Seguro que quiere cancelar?',
  post_checkin_cancel_modal_cta1: 'Sí, cancelar la reservación',
  post_checkin_cancel_modal_cta2: 'No, conservarla',
  post_checkin_cancel_modal_title: 'Cancelar la reservación',
  post_checkin_confirm_driver_dl_number: 'Número de licencia de conducir',
  post_checkin_confirmation_cancel_res_cta: 'Cancelar la reservación',
  post_checkin_confirmation_cancel_text:
    '¿Necesita cancelar su reservación? Llame al #{PhoneNumber}. ¡Estamos aquí para ayudarle!',
  post_checkin_confirmation_missed_pickup_text:
    '¿Se le pasó la hora de recogida? Llame al #{PhoneNumber}. ¡Le ayudaremos a modificar o cancelar su reservación!',
  post_checkin_confirmation_modify_res_cta: 'Modificar la reservación',
  post_checkin_exit_without_modifying_modal_content:
    'Su reservación quedará como estaba. Si necesita ayuda con los cambios, llámenos al #{PhoneNumber}',
  post_checkin_modify_modal_content:
    'Como ya hizo el registro previo, puede modificar #{BoldContent}. Las tarifas y los precios pueden variar y puede salir en cualquier momento. ¿Seguro que quiere continuar?',
  post_checkin_modify_modal_content_bold: 'solo la hora de recogida, las protecciones y los extras',
  post_checkin_modify_modal_cta1: 'Sí, modificar la reservación',
  post_checkin_modify_modal_title: 'Modificar la reservación',
  post_checkin_payment_estimated_total_after_modification: 'Total estimado después de los cambios',
  post_checkin_payment_rental_modification: 'Diferencia de costo',
  post_checkin_reservation_modified_confirmation: 'Reservación modificada',
  pre_checkin_modify_cancel_cta: 'Modificar o cancelar la reservación',
  prepayment_terms_conditional_modal_subtitle: 'Acepte los términos para continuar.',
  price_section_mileage_included: 'Millaje incluido: #{miles}',
  price_section_mileage_unlimited: 'Millaje ilimitado incluido',
  price_section_title_adjustments: 'Ajustes',
  price_section_title_rental_cost: 'COSTO DEL ALQUILER',
  privacy_options_right_to_be_forgotten_clear_modal_body_two:
    'Los datos que ya recibimos no se eliminan con esto. Para que los eliminemos, envíenos una solicitud a través del Portal global de privacidad.',
  privacy_options_right_to_be_forgotten_info_modal_body_two:
    'Los datos que ya recibimos no se eliminan con esto. Para que los eliminemos, envíenos una solicitud a través del Portal global de privacidad.',
  privacy_options_section_title_managing_data_: 'ADMINISTRAR DATOS',
  profile_add_credit_card_button: 'Agregar tarjeta de crédito',
  profile_delete_account_detail:
    'Si elimina su cuenta de Kovara Plus, perderá sus puntos, su nivel y sus beneficios. No se pueden recuperar.\\n\\nPara continuar, llene el formulario en nuestro sitio web.',
  profile_drivers_license_header: 'LICENCIA DE CONDUCIR',
  profile_edit_account_no_account_title:
    'Para agregar una cuenta a su perfil de Kovara Plus, hable con el encargado de viajes de su empresa.',
  profile_edit_account_title: 'Cuenta corporativa',
  profile_edit_driver_license_title: 'Datos de la licencia',
  profile_edit_license_expiration_date_title: 'Fecha de vencimiento',
  profile_edit_license_issue_date: 'Fecha de emisión',
  profile_edit_license_number_title: 'Número de licencia de conducir',
  profile_edit_member_info_non_editable_corp_account:
    'Llámenos para cambiar la cuenta corporativa de su perfil.',
  profile_edit_member_info_non_editable_member_id_details:
    'Su número de miembro no se puede cambiar en la aplicación. Si hay un error, llámenos.',
  profile_edit_member_info_non_editable_name_details:
    'Su nombre debe coincidir con el de su licencia de conducir. Si cambió, llámenos y lo actualizaremos.',
  profile_license_expiration_date_title: 'Fecha de vencimiento',
  profile_license_number_title: 'Número de licencia de conducir',
  profile_payment_options_expired_text: 'Venció: #{date}',
  profile_payment_options_expires_text: 'Vence: #{date}',
  profile_payment_options_max_credit_card_title: 'No puede agregar más tarjetas:',
  profile_unique_email_required: 'Agregue un correo electrónico que solo use usted',
  quickstart_past_type: 'Reservación',
  rates_taxes_fees_disclaimer_LAC:
    '*El total es estimado. Incluye los impuestos, cargos y recargos conocidos hoy, que pueden cambiar antes del inicio del alquiler. Los extras que agregue en la oficina se cobran aparte. Fuera de Estados Unidos, Canadá, el Reino Unido, Irlanda, Francia, Alemania y España, la oficina puede exigirle protecciones adicionales con costo si no presenta un comprobante de cobertura de responsabilidad civil.',
  rates_taxes_fees_disclaimer_regular:
    '*El total es estimado. Incluye los impuestos, cargos y recargos conocidos hoy, que pueden cambiar antes del inicio del alquiler. Los extras que agregue en la oficina se cobran aparte.',
  reachability_details: 'Revise su conexión a internet e inténtelo de nuevo.',
  recaptcha_error:
    'Lo sentimos, no pudimos completar su inscripción. Inténtelo de nuevo o llámenos para que le ayudemos.',
  recaptcha_error_unauth_text:
    'Lo sentimos, algo salió mal. Inténtelo de nuevo o llámenos para que le ayudemos.',
  redemption_close_to_expiration_banner: 'Sus puntos vencen el #{date}.',
  redemption_expiration_learn_more_modal_message:
    'Puede canjear puntos en alquileres que terminen antes de que venzan. Si devuelve el vehículo más tarde, cambie la fecha de devolución para usarlos a tiempo.',
  redemption_expiration_learn_more_modal_title: 'Sus puntos vencen pronto',
  redemption_future_expiration_banner: 'Sus puntos vencen el #{date}.',
  redemption_modal_points_expire_message:
    'Modifique la fecha de devolución para usar sus puntos antes de que venzan el #{date}',
  redemption_picker_cell_title: '¿Cuántos días desea canjear?',
  redemption_points_expire_black_banner: 'Sus puntos vencen antes de la devolución',
  redemption_price_subtitle_after_points: 'después de canjear puntos',
  redemption_redeem_points_modal_message:
    'Puede canjear #{points} #{brandname} en este alquiler. Toque #{redeempoints} para usarlos ahora.',
  rental_checklist_driver_license: 'Lleve su licencia de conducir. La oficina necesita ver el original.',
  rental_checklist_driver_license_link: 'Ver requisitos de la licencia',
  rental_checklist_policies: 'Consulte las políticas de su oficina de recogida.',
  rental_checklist_policies_link: 'Ver políticas de la oficina',
  rental_details_title: 'Detalles del alquiler',
  rental_receipt_cash_payment_type: 'Monto pagado',
  rental_receipt_customer_service: 'Servicio al cliente',
  rental_receipt_taxesfess_section_title: 'Impuestos y cargos',
  rentals_lookup_last_name_title: 'Apellido*',
  rentals_unauth_lookup: '¿Tiene una reservación o un alquiler en curso? Búsquelo aquí.',
  renter_age_new_total:
    'Su total es ahora de #{total}, ya que el precio depende de la edad del arrendatario.',
  reservation_about_your_rental_key_facts_additional_costs: 'Posibles costos adicionales y más',
  reservation_about_your_rental_key_facts_subtitle: 'Un resumen de los términos de su alquiler:',
  reservation_about_your_rental_rental_policies_link: 'Políticas de su alquiler',
  reservation_about_your_rental_section_subtitle:
    'Queremos evitarle sorpresas desagradables al alquilar un auto.',
  reservation_age_field_title: 'EDAD DEL ARRENDATARIO',
  reservation_call_for_availability_prompt_call_message:
    'Esta clase no se puede reservar en línea. Llámenos y verificaremos la disponibilidad.',
  reservation_cancel_call_prompt_message:
    'Lo sentimos, esta reservación no se puede cancelar. Llámenos y le ayudaremos.',
  reservation_cancel_cancelation_fee: 'Tarifa por cancelación',
  reservation_cancel_confirm_message:
    '¿Desea descartar los cambios y mantener los datos originales de la reservación?',
  reservation_cancel_confirmation_message: 'Sí, cancelar la reservación',
  reservation_cancel_discard_confirm_message: '¿Seguro que desea descartar esta reservación?',
  reservation_cancel_dismiss_message: 'No, mantener la reservación',
  reservation_cancel_message_details:
    'Le devolveremos el monto pagado menos la tarifa por cancelación. Más información: #{terms}',
  reservation_cancel_message_title: '¿Seguro que desea cancelar esta reservación?',
  reservation_cancel_original_amount: 'Monto original pagado',
  reservation_cancel_refunded_amount: 'Monto reembolsado',
  reservation_cancel_success_message: 'Reservación cancelada',
  reservation_class_details_navigation_title: 'Detalles de la clase',
  reservation_class_select_navigation_title: 'Elegir clase',
  reservation_code_input_placeholder: 'Agregar promoción o cuenta corporativa',
  reservation_code_input_title: 'Agregar promoción o cuenta corporativa',
  reservation_confirm_modal_cal: 'Agregar al calendario',
  reservation_confirm_modal_close:
    'Si sale ahora sin guardar la reservación en la aplicación, deberá ingresar de nuevo su nombre y el número de confirmación para volver a verla.',
  reservation_confirm_modal_title:
    '¿Desea encontrar más rápido sus alquileres y empezar a ganar recompensas?',
  reservation_confirmation_cancel_reservation_action_title: 'Cancelar la reservación',
  reservation_confirmation_cancel_title: '¿Seguro que desea cancelar esta reservación?',
  reservation_confirmation_car_class_section_title: 'CLASE DE VEHÍCULO',
  reservation_confirmation_delivery_collection_section_title: 'ENTREGA Y RECOLECCIÓN',
  reservation_confirmation_modify_title: 'Modificar la reservación',
  reservation_confirmation_navigation_title: 'Reservación confirmada',
  reservation_confirmation_payment_pick_up_title: 'Pagar en el mostrador al recoger',
  reservation_confirmation_prepay_payment_title: 'Cargo a la tarjeta de crédito',
  reservation_does_not_match_modal_body:
    'Lo sentimos, esta reservación pertenece a una cuenta distinta de la que está usando. Cierre sesión y abra el enlace de su correo electrónico o mensaje de texto para empezar de nuevo.',
  reservation_does_not_match_modal_header: 'La reservación no coincide con la cuenta',
  reservation_driver_info_email_placeholder: 'Ingrese su correo electrónico preferido',
  reservation_driver_info_last_name_placeholder: 'Apellido*',
  reservation_driver_info_phone_placeholder: 'Ingrese su teléfono preferido',
  reservation_driver_info_signin: 'Inicie sesión para reservar más rápido y ganar puntos.',
  reservation_driver_info_toast: 'Inició sesión.',
  reservation_driver_info_uk_identity_message:
    'En los alquileres en el Reino Unido, podemos usar sus datos para verificar su identidad.',
  reservation_edit_confirmation_alert_title:
    'Si cambia esto, volverá a un paso anterior y revisará después la reservación de nuevo.',
  reservation_extras_CDW_long_Desc:
    'La exención por daños (DW) es opcional. Agréguela ahora o al recoger el vehículo. Con ella no paga los daños, la pérdida ni el robo del vehículo alquilado, siempre que cumpla los términos de la DW de su contrato de alquiler.',
  reservation_extras_CDW_short_description:
    'Protección opcional por daños al auto alquilado. Verifique antes qué cubre ya su seguro de auto o su tarjeta de crédito.',
  reservation_extras_PEC_long_description:
    'La cobertura de efectos personales (PEC) es opcional. Agréguela ahora o al recoger el vehículo. Asegura sus pertenencias y las de sus acompañantes, además de cualquier otro seguro. La póliza completa está disponible al recoger el vehículo.',
  reservation_extras_PEC_short_description: 'Cubre sus pertenencias en el auto.',
  reservation_extras_RAP_long_description:
    'La asistencia en carretera (RAP) es opcional. Agréguela ahora o al recoger el vehículo. Donde esté disponible cubre, de día y de noche: pérdida de llaves, llantas ponchadas, llaves dentro del auto, arranque de la batería y entrega de hasta 3 galones de gasolina.',
  reservation_extras_RAP_short_description:
    'Ayuda en carretera, de día y de noche donde esté disponible: pérdida de llaves, llantas ponchadas y más.',
  reservation_extras_SLP_long_description:
    'La protección complementaria de responsabilidad civil (SLP) es opcional. Agréguela ahora o al recoger el vehículo. Los cubre a usted y a los conductores autorizados ante reclamos de terceros de hasta $300,000. La póliza completa está disponible al recoger el vehículo.',
  reservation_extras_SLP_short_description:
    'Cubre a todos los conductores autorizados ante reclamos de terceros, hasta $300,000 en total.',
  reservation_extras_equipment_header: 'EQUIPO',
  reservation_extras_item_equipment_placeholder_text: 'No hay equipo disponible en línea.',
  reservation_extras_item_protection_placeholder_text: 'No hay protecciones disponibles en línea.',
  reservation_extras_protection_header: 'PROTECCIONES',
  reservation_flight_details_add_button_title: 'Agregar vuelo',
  reservation_ldt_oneway_return_location_date_time_needed:
    'Ingrese las fechas de recogida y devolución para ver las oficinas que admiten alquileres de solo ida.',
  reservation_ldt_oneway_return_location_entry_field: 'Ingrese una oficina de devolución',
  reservation_line_item_mileage_title: 'Millaje',
  reservation_modify_class_select_navigation_title: 'Modificar la clase',
  reservation_navigation_title_key: 'Nueva reservación',
  reservation_pay_now_cancel_message: 'Cancelación con cargo',
  reservation_policy_terms_and_conditions_title: 'Términos de uso',
  reservation_price_leave_the_app: 'Reservar en nuestro sitio web',
  reservation_price_subtitle_total_cost: 'Costo total',
  reservation_review_added_extras_section_title: 'EXTRAS AGREGADOS',
  reservation_review_car_class_section_title: 'CLASE DE VEHÍCULO',
  reservation_review_incl_extras_section_title: 'EXTRAS INCLUIDOS (sin costo adicional)',
  reservation_review_pay_later_na: 'o pague después por #{amount}*',
  reservation_review_pay_later_savings: 'Cambie a Pagar después por #{amount}* más',
  reservation_review_travel_purpose_question_no:
    'Si elige “No”, la reservación empezará de nuevo sin esta cuenta.',
  reservation_upgraded_subtitle: 'Su reservación ya incluye la nueva clase de vehículo.',
  reservations_modify_review_book_button_subtitle:
    'Se cobrará a: #{card_type} terminada en #{card_last_digits}',
  reservations_modify_review_book_button_title: 'ACTUALIZAR LA RESERVACIÓN',
  reservations_review_add_payment_button_title: 'Agregar forma de pago',
  reservations_review_book_button_subtitle: 'Pagar al recoger',
  return_confirmed_modal_body: '¡Los detalles de su devolución están confirmados!',
  return_filter_date_time_required_modal_body:
    'Seleccione las fechas y horas de recogida y devolución para ver las oficinas compatibles con su oficina de recogida.',
  return_modified_modal_body: '¡Se modificaron los detalles de su devolución!',
  review_ada_and_on_request_extra_callout: 'Eligió artículos con disponibilidad limitada o equipo adaptado.',
  review_ada_extra_callout: 'Eligió equipo adaptado.',
  review_ada_limited_advance_notice_callout:
    'Cuando termine la reservación, llame para confirmar su selección: #{itemName}.',
  review_add_driver_details_button: 'Agregar conductor',
  review_add_driver_details_link: 'Agregar datos del conductor',
  review_collection_lost: 'Ya no pasamos a recoger el vehículo, porque eligió otra oficina de devolución.',
  review_contract_email_notification_banner_title:
    'Los responsables de viajes de #{contract_name} recibirán por correo electrónico los datos de esta reservación.',
  review_contract_notification_banner_modify_title:
    'Los responsables de viajes de #{contract_name} recibirán por correo electrónico los datos de esta reservación.',
  review_delivery_lost: 'Ya no le entregamos el vehículo, porque eligió otra oficina de recogida.',
  review_extras_callout: 'Nos comunicaremos con usted para confirmar su selección: #{itemName}.',
  review_limited_inventory_extra_callout: 'Eligió un artículo con disponibilidad limitada.',
  review_limited_inventory_vehicle_callout: 'Eligió un vehículo con disponibilidad limitada.',
  review_modify_no_extras_title: 'Sin extras agregados',
  review_payment_options_billing_entry_dropdown_title: 'Agregar número de facturación',
  review_payment_options_billing_subtitle:
    'Tengo autorización para facturar a la empresa y deseo facturar este alquiler a #{account_name}.',
  review_payment_options_payment_subtitle:
    'No se hará ningún cargo a su tarjeta de crédito hasta que recoja el vehículo.',
  review_payment_options_payment_title: 'Pagar al recoger',
  review_please_enter_additional_information: 'Agregue la información adicional para continuar.',
  review_prepay_policies: 'Términos del pago anticipado',
  review_reservation_upgrade_success: 'Su vehículo fue mejorado.',
  review_truck_rental_no_redemption_auth: 'Los puntos no se pueden canjear en el alquiler de camiones.',
  reward_benefits_gold_tier_text: 'Los miembros Gold reciben',
  reward_benefits_gold_tier_text2: '15% de puntos adicionales* y',
  reward_benefits_gold_tier_text3: '2 mejoras de vehículo por año',
  reward_benefits_platinum_tier_text: 'Los miembros Platinum reciben',
  reward_benefits_platinum_tier_text2: '20% de puntos adicionales* y',
  reward_benefits_platinum_tier_text3: '4 mejoras de vehículo por año',
  reward_benefits_silver_tier_text: 'Los miembros Silver reciben',
  reward_benefits_silver_tier_text2: '10% de puntos adicionales* y',
  reward_benefits_silver_tier_text3: '1 mejora de vehículo por año',
  reward_earn_points_plus_tier_text: 'Gane puntos con cada alquiler elegible',
  rewards_about_tier_title: 'Beneficios de cada nivel',
  rewards_first_benefit_description: 'Cuanto más alquile, más sube de nivel y más recompensas gana',
  rewards_join_now_title: 'Inscríbase ahora, solo toma unos minutos',
  rewards_learn_more_title: 'Acerca de Kovara Plus',
  rewards_legal_points_long_info:
    '*Solo los alquileres elegibles dan puntos y cuentan para su nivel. Los puntos adicionales se suman a los que gana con un alquiler elegible. Las mejoras de vehículo gratis dependen de la disponibilidad y no se ofrecen en todas las clases de vehículo ni en todas las oficinas. Consulte todas las condiciones en los #{terms}.',
  rewards_plus_benefits_title: 'Y muchos beneficios más',
  rewards_provide_password_header: 'Ingrese su contraseña',
  rewards_third_benefit_description: 'Reciba mejoras de vehículo gratis cada año',
  rewards_title: 'Mis recompensas y beneficios',
  rewards_welcome_earn_points_toward_free_rental_days: 'Gane puntos para obtener días de alquiler gratis',
  rewards_welcome_progress_to_reach_tier: 'Su avance al nivel #{tier}',
  rewards_welcome_tier_info:
    'Ahora recibe #{percent} de puntos adicionales* y #{number} mejora de vehículo gratis',
  rewards_welcome_tier_info_plural:
    'Ahora recibe #{percent} de puntos adicionales* y #{number} mejoras de vehículo gratis',
  rewards_welcome_you_are_almost_there: 'Ya casi llega',
  rewards_welcome_you_made_tier: '¡Llegó al nivel #{tier}!',
  save_locally_confirm_save: 'Sí, guardar la reservación',
  save_locally_privacy_options: 'Guardar reservaciones en la aplicación',
  save_locally_privacy_options_details:
    'Sus reservaciones se guardan en su cuenta. Las verá en cualquier dispositivo al iniciar sesión.',
  save_locally_privacy_options_subtitle:
    'Si reserva sin cuenta, la aplicación puede guardar sus reservaciones en este teléfono. Así las encontrará en “Mis alquileres” sin ingresar su nombre ni el número de confirmación. Si desactiva la opción, las reservaciones ya guardadas seguirán en el teléfono.',
  save_locally_save_in_app_header: 'Guardar la reservación',
  save_locally_save_in_app_info:
    'La aplicación guarda esta reservación en su teléfono. La encontrará en “Mis alquileres” sin ingresar su nombre ni el número de confirmación.',
  save_locally_save_in_reservations: 'Guardar en “Mis alquileres”',
  save_locally_save_to_retrieve:
    '¿Desea guardar esta reservación en la aplicación? La encontrará en “Mis alquileres”.',
  save_locally_saved_reservations: 'Reservaciones guardadas',
  save_rental_modal_details:
    'Guardaremos este alquiler en la aplicación de este teléfono. Así podrá abrirlo desde “Mis alquileres” sin volver a buscarlo. La aplicación guarda un solo alquiler a la vez.',
  save_res_locally_content: 'Guardar la reservación en la aplicación',
  save_res_locally_title: 'Tenga su reservación a la mano',
  scan_dl_cta: 'Escanear la licencia de conducir (opcional)',
  select_date_time_vehicle_filters:
    'Elija las fechas y horas de recogida y devolución para filtrar por clase de vehículo.',
  select_payment_method_expired_text: 'Vencida',
  send_another_message_cta: 'Enviarme otro mensaje de texto',
  session_expired: 'Su sesión expiró',
  session_expired_description:
    'No hubo actividad durante un rato, así que cerramos lo que había empezado. Vuelva al inicio para comenzar de nuevo.',
  settings_about_row_terms_title: 'Términos de uso',
  settings_item_text_pickup_notification: 'Recordatorio de recogida',
  settings_item_text_return_notification: 'Recordatorio de devolución',
  settings_privacy_allow_targeted_advertising_modal_body:
    'Si lo permite, nosotros y nuestros socios publicitarios utilizamos datos sobre cómo usa la aplicación para mostrarle anuncios acordes con sus intereses. Puede desactivarlo en cualquier momento. Para que eliminemos los datos ya recopilados, complete nuestro #{link}.',
  settings_privacy_clear_data_modal_content:
    'Borra el nombre, el correo electrónico y el número de teléfono que la aplicación guardó en este teléfono para su próxima reservación. Sus reservaciones y su cuenta Kovara Plus no cambian.',
  settings_privacy_data_collection_modal_content:
    'Si lo permite, recopilamos datos sobre su uso de la aplicación: las páginas que ve, los errores y cierres inesperados, grabaciones del uso de las pantallas y sus respuestas a las encuestas. Esto nos ayuda a encontrar fallas y a mejorar la aplicación. Puede desactivarlo en cualquier momento.',
  settings_privacy_save_history_modal_content:
    'La aplicación guarda sus búsquedas recientes en este teléfono para que su próxima reservación sea más rápida. Si desactiva esta opción, las búsquedas ya guardadas siguen en el teléfono, pero dejan de mostrarse.',
  sign_in_corp_flow_header_login_error:
    'Inicie sesión para agregar el número de su cuenta corporativa, o regrese y agregue una cuenta de club.',
  sold_out_area_message_body:
    'No hay vehículos disponibles en esta área. Cambie la fecha del viaje o mueva el mapa para ver otras áreas.',
  standard_add_cta: 'Agregar',
  standard_date_required_format: '(MM/DD/AAAA)*',
  standard_drivers_license: 'Licencia de conducir',
  standard_drivers_license_required: 'Número de licencia de conducir*',
  standard_expiration_date: 'Fecha de vencimiento',
  standard_expiration_date_required_field: 'Fecha de vencimiento',
  standard_issue_date_field: 'Fecha de emisión',
  standard_issue_date_required_field: 'Fecha de emisión',
  standard_last_name_required_field: 'Apellido*',
  standard_vehicle_details_title: 'Detalles del vehículo',
  start_another_res_all_reservation_info_cta: 'Todos los datos de la reservación',
  start_another_res_cid_cta: 'Número de cuenta corporativa',
  start_another_res_cid_not_available:
    'El número de cuenta corporativa elegido no está disponible. Quítelo para continuar.',
  start_another_res_collection_cta: 'Recolección',
  start_another_res_cta: 'Empezar otra reservación',
  start_another_res_name_cta: 'Nombre y apellido',
  start_another_res_page_title: '¿Qué datos desea reutilizar?',
  start_another_res_vehicle_class_cta: 'Clase de vehículo',
  start_another_res_vehicle_class_filter_cta: 'Filtro por clase',
  start_another_res_vehicle_class_filter_not_available:
    'El filtro por clase de vehículo elegido no está disponible. Quítelo para continuar.',
  start_another_res_vehicle_class_not_available:
    'La clase de vehículo elegida no está disponible. Elija otra para continuar.',
  terms_and_conditions_prepay_title: 'Términos del pago anticipado',
  terms_and_conditions_version_update_prompt_accept_description:
    'Toque “Aceptar” para aceptar los nuevos términos y seguir usando Kovara Plus.',
  terms_and_conditions_version_update_prompt_title: 'Actualizamos nuestros términos y condiciones',
  terms_of_use_acknlowedge_message: 'Al continuar, acepta estos #{terms}.',
  terms_of_use_link: 'términos de uso',
  terms_of_use_modal_title: 'Actualizamos los términos de uso',
  terms_of_use_screen_title: 'Términos de uso',
  terms_screen_title: 'Términos y condiciones adicionales del contrato de alquiler',
  total_authorized_today_description:
    'El total que se #{authorized} hoy se calcula según los cambios que hizo en su alquiler. Es una estimación. Los cargos finales se determinan al devolver el vehículo.',
  touroperator_account_message: 'Este monto se facturará a #{tourAccount}.',
  touroperator_renter_message: 'El conductor pagará este monto al recoger el vehículo.',
  truck_location_vehicle_no_redemption_auth: 'No se pueden canjear puntos por el alquiler de camiones.',
  truck_location_vehicle_no_redemption_unauth:
    'No se pueden canjear puntos Kovara Plus por el alquiler de camiones.',
  user_payment_card_add_nickname: 'Agregar nombre',
  user_payment_card_expiration_date: 'Fecha de vencimiento: #{date}',
  user_phone_type_customer_service: 'Servicio al cliente',
  user_phone_type_kplus: 'Servicio a miembros de Kovara Plus',
  user_phone_type_mobile: 'Celular',
  vehicle_class_filter_ldt: 'Clase de vehículo',
  vehicle_class_filter_not_avail:
    'Lo sentimos, el filtro por clase no está disponible en algunas oficinas ni cuando la devolución es en otra oficina.',
  vehicle_class_info:
    'Elija las clases de vehículo que prefiera y verificaremos la disponibilidad en las fechas y horas de su alquiler. Los resultados incluirán al menos una de ellas.',
  vehicle_class_ldt: 'Filtrar por clase',
  vehicle_class_modal_title: 'Filtrar por clase',
  vehicle_extras_no_extras_description:
    'Los extras no están disponibles en línea para esta oficina o clase de vehículo. Puede preguntar por equipo, protecciones y más cuando recoja el vehículo.',
  vehicle_extras_no_extras_screen_title: 'Por ahora no se pueden agregar extras en línea.',
  view_terms_and_conditions_promotion: 'Términos de la promoción',
  welcome_screen_header: 'Bienvenido. ¿Está listo para empezar?',
  young_renter_fee_modal_text:
    'Según su fecha de nacimiento, es un conductor joven (25 años o menos). Se agregó a su total un recargo por conductor joven de #{fee_total}./nPara ver el desglose, consulte su #{estimated_total}.',
  young_renter_fee_modal_title: 'Recargo por conductor joven',
};

/**
 * The texts constant is not exported itself, so this array is the only way its strings leave the
 * module. It holds one element, the object itself rather than a copy: sections[0].standard_add_cta
 * reads 'Agregar', and a write through the array would change the same object for every importer.
 * If the strings are ever split over several constants, each one must be listed here too, or it
 * compiles but never reaches an importer. The element type is inferred from the annotation on
 * texts, so the entries stay typed as Differences for the code that reads them.
 */
export const sections = [texts];
