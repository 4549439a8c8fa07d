import type { Differences } from './en_GB';

/** Where Canada writes otherwise than France. */
const texts: Differences = {
  CID_contract_combination_dialog_text:
    'La promotion ou le numéro de compte choisi ne peut pas être combiné avec le compte de votre profil. Souhaitez-vous réserver avec la promotion ou le compte choisi, à la place du compte de votre profil?',
  LAC_protection_0006: 'Suggéré',
  Login_error_text_one:
    'Nous n’avons pas pu ouvrir votre session. Vérifiez votre courriel ou numéro de membre et votre mot de passe. Votre mot de passe doit\u00a0:',
  Login_error_title: 'Session non ouverte',
  Login_reset_header: 'Besoin d’aide?',
  Login_reset_section_header_one: 'Courriel ou numéro de membre oublié?',
  Login_reset_section_header_two: 'Mot de passe oublié?',
  about_k_p_earn_points_detail: 'Accumulez un point par dollar dépensé pour une location admissible.',
  about_k_p_earn_points_title: 'Accumuler des points',
  about_k_p_points_detail: 'Un dollar dépensé, un point accumulé.',
  about_k_p_redeem_points_detail:
    'Échangez vos points contre des journées de location gratuites, à partir de 400 points par jour.',
  about_k_p_tier_bonus_points: 'Points en prime*',
  about_k_p_tier_reach_title: 'Locations admissibles requises*\u00a0:',
  about_k_p_tier_upgrade_plural: 'Surclassements gratuits par année',
  about_k_p_tiers_title: 'Comment fonctionnent les niveaux',
  about_k_p_transfer_points_detail:
    'Partagez vos points avec un autre membre. Il suffit d’appeler le Service aux membres de Kovara Plus.',
  about_points_redeeming_text:
    'Réservez, puis échangez vos points au moment de vérifier votre réservation. Les journées gratuites commencent à 400 points.',
  about_points_redeeming_title: 'Échanger vos points, c’est facile.',
  about_points_request_lost_message:
    'Les points d’une location peuvent prendre jusqu’à une semaine à s’afficher. Il en manque encore? Appelez-nous, nous vérifierons.',
  account_on_profile_restart_message:
    'Voulez-vous utiliser le compte #{CID} associé à votre profil? Il faudra alors recommencer votre réservation.',
  add_payment_error_text:
    'La carte de crédit n’a pas été autorisée. Aucun montant n’a été débité. Entrez à nouveau les renseignements de votre carte.',
  additional_info_not_provided: 'Non fourni',
  additional_info_odometer_end: 'Odomètre au retour',
  additional_info_odometer_start: 'Odomètre à la prise en charge',
  additional_info_renter_details: 'Renseignements sur le locataire',
  additional_info_section_title: 'RENSEIGNEMENTS SUPPLÉMENTAIRES',
  additional_information_instructions_message:
    'Pour continuer, entrez les renseignements demandés pour votre compte d’entreprise.',
  additional_information_navigation_title: 'Renseignements supplémentaires',
  after_hours_return_eligible_description:
    'Pour retourner votre véhicule en dehors des heures d’ouverture, consultez nos #{policy}.',
  after_hours_return_eligible_title: 'Retour possible hors des heures d’ouverture',
  after_hours_return_modal_details:
    'Vous pouvez retourner votre véhicule à cette succursale même lorsqu’elle est fermée. Consultez les consignes de la succursale.',
  after_hours_return_modal_title: 'Retour hors des heures d’ouverture',
  after_hours_return_not_eligible_description:
    'Désolés, cette succursale n’accepte pas les retours en dehors des heures d’ouverture. Choisissez une heure de retour pendant les heures d’ouverture.',
  after_hours_return_not_eligible_title: 'Impossible hors des heures d’ouverture',
  after_hours_return_policy_title: 'Retour hors des heures d’ouverture',
  app_settings_terms: 'Modalités et politiques',
  apppref_signin_copy: 'Déjà membre?',
  apppref_signin_link: 'Ouvrez une session.',
  auto_save_contact_modal_details:
    'L’application conserve sur ce téléphone le nom, l’adresse courriel et le numéro de téléphone de votre réservation, et les saisit pour vous la prochaine fois. Si vous désactivez cette option, ces données sont effacées du téléphone.',
  autocomm_sms_radio_buttons_title: 'Souhaitez-vous recevoir des messages texte sur votre location?',
  autocomm_sms_subtitle:
    'Si vous choisissez «\u00a0Oui\u00a0», nous pourrons vous envoyer des messages texte automatisés sur votre location. Votre consentement n’est pas nécessaire pour louer. Le nombre de messages dépend de votre location, et des frais de messagerie et de données peuvent s’appliquer. Répondez STOP pour vous désabonner ou HELP pour obtenir de l’aide. Consultez notre #{PrivacyPolicy} et les #{SMSTerms}.',
  autocomm_sms_terms: 'Modalités des messages texte',
  background_location_prominent_disclosure_text:
    'Kovara recueille des données de localisation pour que la fonction Aide à l’arrivée reconnaisse quand vous êtes à proximité des succursales de votre location, même lorsque l’application est fermée ou n’est pas utilisée.',
  biometrics_signin_not_configured:
    'Ni l’empreinte digitale ni la reconnaissance faciale ne sont configurées sur ce téléphone. Configurez-les dans les paramètres du téléphone ou ouvrez une session avec votre mot de passe.',
  biometrics_signin_question:
    'Envie d’ouvrir une session plus vite, par empreinte digitale ou reconnaissance faciale?',
  biometrics_signin_tooltip:
    'Ouvrez une session Kovara Plus avec votre empreinte digitale ou votre visage au lieu de votre mot de passe.',
  call_customer_support: 'Appeler le service à la clientèle',
  call_support_call_center_button_title: 'Service à la clientèle',
  call_support_modal_title: 'Qui souhaitez-vous appeler?',
  call_to_modify_return_location: 'Pour retourner le véhicule à une autre succursale, appelez-nous.',
  car_select_filter_total_from: 'Total à partir de\u00a0:',
  check_in_abandon_modal_title: 'Voulez-vous vraiment quitter l’enregistrement?',
  check_in_add_driver_details_nav_title: 'Ajouter vos renseignements',
  check_in_add_driver_details_screen_title: 'Ajoutez vos renseigne\u00adments de conducteur',
  check_in_add_payment_bottom_alert_text: 'Vos renseignements seront transmis par une #{secure_connection}.',
  check_in_add_payment_bottom_text:
    'Nous avons besoin d’une carte au nom du locataire. Une autorisation de 0\u00a0$ permettra de la valider.',
  check_in_add_payment_nav_title: 'Ajouter un mode de paiement',
  check_in_address1_required_error_message: 'Entrez votre adresse',
  check_in_city_required_error_message: 'Entrez votre ville',
  check_in_closed_time: 'Succursale fermée',
  check_in_confirm_arrival_expiring_dl_text_2:
    'Renouvelez-le avant la prise en charge afin de pouvoir conduire jusqu’au retour.',
  check_in_confirm_arrival_time_text1_paragraph1:
    'Pendant l’enregistrement, vous pouvez seulement décaler l’heure de prise en charge',
  check_in_confirm_collection_instructions1_text:
    'Attendez-nous à l’adresse indiquée. Nous vous conduirons de là à la succursale.',
  check_in_confirm_collection_instructions1_title: 'Nous allons vous chercher',
  check_in_confirm_collection_instructions2_text:
    'Ayez avec vous votre permis de conduire et une carte de paiement à votre nom. Nous les vérifierons à la succursale, puis nous vous remettrons les clés.',
  check_in_confirm_driver_details_screen_title: 'Confirmez vos renseigne\u00adments de conducteur',
  check_in_confirm_pickup_nav_title: 'Confirmer la prise en charge',
  check_in_confirm_pickup_screen_header: 'Confirmer la prise en charge',
  check_in_confirm_pickup_screen_title: 'Confirmez les détails de la prise en charge',
  check_in_confirm_pickup_time_label: 'Heure de prise en charge',
  check_in_confirm_pickup_time_modify_message:
    'Une nouvelle heure de prise en charge peut modifier le prix de la location.',
  check_in_confirm_pickup_title: 'Confirmez les détails de la prise en charge',
  check_in_confirm_secure_instructions1_text:
    'Ayez avec vous votre permis de conduire et une carte de paiement à votre nom.',
  check_in_confirm_secure_instructions2_text:
    'Rendez-vous directement au stationnement de Kovara. Notre équipe vous accompagnera jusqu’à votre véhicule.',
  check_in_confirm_unsecure_instructions1_text:
    'Ayez avec vous votre permis de conduire et une carte de paiement à votre nom.',
  check_in_confirmation_instructions_title: 'Déroulement de la prise en charge',
  check_in_confirmation_make_change_text:
    'Appelez au #{phone} pour joindre le service à la clientèle. Nous sommes là pour vous aider!',
  check_in_confirmation_make_change_title: 'Besoin de changer quelque chose?',
  check_in_confirmation_navigation_details: 'Accès à la succursale',
  check_in_confirmation_payment_info: 'Renseignements sur le paiement',
  check_in_confirmation_rental_tile_pick_up: 'PRISE EN CHARGE',
  check_in_confirmation_title: 'Enregis\u00adtrement terminé!',
  check_in_credit_card_required_banner_title: 'Carte de crédit requise.',
  check_in_data_security_callout1: 'Vos renseignements seront transmis par une #{text}',
  check_in_date_of_birth_required_error_message: 'Entrez votre date de naissance',
  check_in_dl_exp_date_required_error_message: 'Entrez la date d’expiration',
  check_in_dl_expiry_error_message:
    'Votre permis de conduire est expiré. Mettez à jour la date d’expiration ci-dessous pour continuer.',
  check_in_dl_issue_date_required_error_message: 'Entrez la date de délivrance',
  check_in_driver_details_error_banner_title: 'Renseignements du locataire incomplets\u00a0:',
  check_in_drivers_license_required_error_message: 'Entrez votre numéro de permis de conduire',
  check_in_email_required_error_message: 'Entrez votre adresse courriel',
  check_in_esign_terms_field_error: 'Pour continuer, acceptez les modalités de location',
  check_in_esign_terms_title: 'Modalités',
  check_in_estimated_total_disclosure:
    '*Estimation selon vos choix actuels. Le montant définitif est établi au retour du véhicule.',
  check_in_head_start_text_paragraph:
    'Nous avons déjà vos renseignements de conducteur. Vérifiez qu’ils sont toujours exacts, ou mettez-les à jour.',
  check_in_id_exp_date_required_error_message: 'Entrez la date d’expiration',
  check_in_id_number_required_error_message: 'Entrez le numéro de carte d’identité ou de passeport',
  check_in_id_type_national_id: 'Carte d’identité nationale',
  check_in_payment_add_pay_method_cta: 'Ajouter un mode de paiement',
  check_in_payment_additional_deposits_link: 'dépôt supplémentaire',
  check_in_payment_confirmation_disclosure:
    'En terminant l’enregistrement, vous acceptez l’#{policy}. Un #{deposit_info} peut vous être demandé à la prise en charge.',
  check_in_payment_credit_card_disclosure2: 'Carte de crédit requise.',
  check_in_payment_debit_card_disclosure1: 'Vous payez par carte de débit?',
  check_in_payment_debit_card_disclosure2:
    'C’est possible. La carte doit être au nom du locataire, et la succursale peut demander d’autres documents.',
  check_in_payment_est_loyalty_redeem_disclosure:
    'Vos points couvrent les journées gratuites. Les autres frais sont à votre charge.',
  check_in_payment_est_total_cell_corp_bill_text2: 'payés par #{account}.',
  check_in_payment_est_total_cell_loyalty_text1:
    'Vos points couvrent #{redemption} Selon vos choix, vous paierez\u00a0:',
  check_in_payment_est_total_disclosure:
    '*Estimation. Le montant définitif est établi au retour du véhicule.',
  check_in_payment_estimated_total_disclaimer_text:
    '*Estimation. Le montant définitif est établi au retour du véhicule.',
  check_in_payment_estimated_total_text:
    'Vous n’avez pas à ajouter de mode de paiement. Vérifiez le total et terminez votre enregistrement.',
  check_in_payment_eu_prepay_need_payment:
    'Vous avez déjà payé votre location. Il nous faut encore une carte de paiement pour le dépôt et d’éventuels autres frais.',
  check_in_payment_loyalty_rate: 'Points échangés\u00a0: #{duration} jour(s) à #{points} / jour',
  check_in_payment_pay_agreement_cta: 'entente de paiement',
  check_in_payment_pay_agreement_modal_title: 'Entente de paiement',
  check_in_payment_pay_info_bullet1: 'Ayez avec vous une carte de paiement au nom du locataire.',
  check_in_payment_pay_info_bullet2:
    'Un dépôt peut être retenu sur votre carte jusqu’au retour du véhicule, en plus du total estimé.',
  check_in_payment_pay_info_bullet3_debit:
    'Si vous payez par carte de débit, la succursale peut demander d’autres documents.',
  check_in_payment_pay_info_cta: 'renseignements sur le paiement',
  check_in_payment_pay_info_disclaimer:
    'En continuant, vous acceptez le total estimé de #{amount}. Le montant définitif est établi au retour du véhicule.',
  check_in_payment_pay_info_modal_add_pay_cta: 'Ajouter un mode de paiement',
  check_in_payment_pay_info_modal_corp_gb_ie_text:
    'Ajoutez un mode de paiement maintenant, ou présentez votre carte à la prise en charge.',
  check_in_payment_pay_info_modal_provide_in_person_cta: 'Présenter sur place',
  check_in_payment_pay_info_modal_title: 'Renseignements sur le paiement',
  check_in_payment_pay_info_text1: 'Bon à savoir avant la prise en charge\u00a0:',
  check_in_payment_pay_info_title: 'RENSEIGNEMENTS IMPORTANTS SUR LE PAIEMENT',
  check_in_payment_pay_required_text2: 'Elle couvre le total estimé et tout dépôt demandé.',
  check_in_payment_pay_required_title: 'Mode de paiement',
  check_in_payment_prepay_charge_cell_title: 'Frais déjà payés',
  check_in_payment_prepay_total: 'Total déjà payé',
  check_in_payment_summary_of_charges_title: 'Sommaire des frais',
  check_in_personal_info_title: 'Renseignements personnels',
  check_in_phone_number_required_error_message: 'Entrez votre numéro de téléphone',
  check_in_postal_code_format_error_message: 'Entrez un code postal valide',
  check_in_postal_code_required_error_message: 'Entrez votre code postal',
  check_in_rental_contract_terms_link: 'Modalités de location',
  check_in_rental_contract_terms_text:
    'Les #{termsConditions} s’appliquent à votre réservation. Vous signez le contrat de location à la prise en charge.',
  check_in_rental_contract_terms_title: 'Modalités de votre location',
  check_in_review_estimated_charges_deposit_banner_text:
    'La succursale peut vous le demander à la prise en charge. Consultez nos #{deposit_info}.',
  check_in_review_estimated_charges_deposit_banner_title: 'Dépôt supplémentaire.',
  check_in_review_estimated_charges_deposit_info_link: 'renseignements sur le dépôt',
  check_in_review_estimated_charges_deposit_info_modal_text:
    'À la prise en charge, la succursale peut demander une autorisation sur votre carte pour un dépôt, en plus du total estimé. Son montant dépend de la succursale, du véhicule et de votre mode de paiement. Après le retour du véhicule, nous libérons ce qui reste du dépôt une fois tous les frais payés. Votre banque peut mettre quelques jours à l’afficher.',
  check_in_review_estimated_charges_deposit_info_modal_title: 'Renseignements sur le dépôt',
  check_in_review_estimated_charges_pay_info_disclaimer_text:
    'En continuant, vous acceptez le total estimé de #{amount}. Le montant définitif est établi au retour du véhicule.',
  check_in_search_error_banner_title: 'Vérifiez ces renseignements\u00a0:',
  check_in_search_for_a_profile_text_paragraph:
    'Entrez les renseignements de votre permis de conduire. Si nous vous connaissons déjà, nous remplirons le reste. Vous êtes membre?',
  check_in_search_for_a_profile_text_paragraph_sign_in_cta: 'Ouvrez une session.',
  check_in_servicing_branch_title: 'Votre succursale',
  check_in_start_credit_mop_disclosure1: 'Carte de crédit requise.',
  check_in_start_esign_terms_link: 'modalités',
  check_in_start_esign_text: 'En touchant «\u00a0S’enregistrer\u00a0», j’accepte ces',
  check_in_state_is_required_error_message: 'Choisissez la province ou l’autorité de délivrance',
  check_in_terms_error_banner_title2: 'Acceptez les modalités de location',
  check_your_email_subtitle: 'Lien envoyé par courriel',
  check_your_email_title: 'Consultez vos courriels',
  check_your_email_troubleshoot_description:
    'Il peut mettre quelques minutes à arriver. Vérifiez aussi votre dossier de pourriels.',
  check_your_email_troubleshoot_header: 'Courriel non reçu?',
  check_your_messages_subtitle: 'Lien envoyé par message texte',
  check_your_messages_title: 'Consultez vos messages',
  check_your_messages_troubleshoot_header: 'Message texte non reçu?',
  checkin_payment_pickup_location_title: 'Succursale de prise en charge',
  checkin_payment_rental_details_location_title: 'Succursale de prise en charge et de retour',
  checkin_payment_return_location_title: 'Succursale de retour',
  checkin_vehicle_upgraded_callout: 'Profitez de votre surclassement!',
  choose_your_rate_redeem_not_enough_points_subtitle: 'Pas assez de points pour une journée gratuite',
  choose_your_rate_redeem_points_title: 'Échanger des points',
  class_line_item_discount: 'Rabais',
  class_select_discount_unavailable_subtitle:
    'Cette réservation n’y donne pas droit. Les prix sont donc affichés sans rabais.',
  class_select_filter_transmission: 'Transmission',
  clear_saved_res_modal_title: 'Effacer les réservations enregistrées?',
  common_error_tovo_reset_password_token_missing:
    'Un problème est survenu avec votre session. Ouvrez de nouveau le lien du courriel de réinitialisation du mot de passe.',
  company_total_charges_disclaimer:
    'Il s’agit d’une estimation. Le montant définitif est établi au retour du véhicule. Des questions? Appelez la succursale de retour\u00a0: #{Branch}',
  confirm_its_you_email_rb: 'Courriel',
  confirm_its_you_phone_disclaimer:
    'En continuant, vous acceptez de recevoir à ce numéro un seul message texte automatisé de Kovara, avec un lien vers votre location. Des frais de messagerie et de données peuvent s’appliquer.',
  confirm_its_you_phone_rb: 'Message texte',
  confirm_its_you_send_link_to: 'Où devons-nous envoyer le lien?',
  confirm_modify_deeplink_account_mismatch_message:
    'Nous sommes désolés, cette location est liée à un autre compte que le vôtre. Fermez la session, puis réessayez.',
  confirm_modify_return_discard_message: 'Voulez-vous vraiment abandonner cette modification?',
  confirm_my_return_details:
    'Si tout est exact, confirmez votre retour. Si vos plans ont changé, dites-le-nous dès maintenant.',
  confirmation_cancel_contract_details:
    'Les responsables des voyages de #{contract_name} recevront par courriel les détails de l’annulation.',
  confirmation_cancel_contract_success_message:
    'Les responsables des voyages de #{contract_name} ont reçu par courriel les détails de cette location.',
  confirmation_email_message: 'Les détails de votre réservation vous ont été envoyés par courriel.',
  confirmation_header_title_checked_in: 'Enregistrement terminé!',
  confirmation_header_title_first_line_check_in_eligible: 'C’est le moment de vous enregistrer!',
  confirmation_limited_advance_notice_banner_description:
    'La succursale a besoin de temps pour préparer votre sélection. Appelez au #{phone_number} pour confirmer votre réservation.',
  confirmation_rating_subtitle:
    'Nous l’espérons! Votre avis nous aide à mieux servir tous nos clients. Accepteriez-vous de nous noter dans la boutique d’applications?',
  confirmation_rating_title: 'L’application vous plaît?',
  cp_cannot_contain_fn_ln_condition: 'ne contenir ni votre prénom ni votre nom de famille',
  currently_dont_allow_points_unsupported:
    'Désolés, la succursale choisie n’accepte pas les points pour le moment.',
  customer_support_disabilities_details:
    'Pour les véhicules adaptés, l’équipement et vos autres besoins d’accessibilité',
  customer_support_header_prefix: 'Comment pouvons-nous vous aider?',
  customer_support_navigation_title: 'Aide et service à la clientèle',
  customer_support_search_answers_details: 'Les réponses aux questions les plus fréquentes de nos clients',
  dashboard_call_support_text:
    'Une question sur une réservation ou une location? Notre équipe est là pour vous aider.',
  dashboard_call_support_title: 'Appeler le service à la clientèle',
  dashboard_clear_quickstart_alert_details:
    'Voulez-vous vraiment effacer votre historique récent? (Vos succursales favorites seront conservées.)',
  dashboard_current_rental_find_fuel_description: 'STATIONS-SERVICES',
  dashboard_extend_rental_details:
    'Besoin de plus de temps sur la route? Appelez-nous, nous prolongerons votre location avec plaisir.',
  dashboard_history_cell_disabled_details:
    'Pour réserver plus vite, activez l’historique\u00a0: vous retrouverez ici vos recherches, vos locations et vos succursales favorites.',
  dashboard_history_cell_disabled_title: 'Envie d’aller plus vite?',
  dashboard_loyalty_cell_title: 'Accumulez des points et réservez encore plus vite',
  dashboard_loyalty_prompt_cell_details: 'Accumulez des points et profitez de locations gratuites.',
  dashboard_loyalty_prompt_cell_title: 'Pas encore membre de Kovara Plus?',
  dashboard_search_placeholder: 'Succursale de prise en charge',
  dashboard_upcoming_rental_cell_check_in_title: 'C’est l’heure de l’enregis\u00adtrement!',
  dashboard_upcoming_rental_cell_pickup_title: 'Votre prise en charge',
  date_select_invalid_pickup_date:
    'La prise en charge est après le retour (#{date}). Si vous continuez, le retour sera effacé.',
  date_select_invalid_return_date:
    'Le retour est avant la prise en charge (#{date}). Si vous continuez, la prise en charge sera effacée.',
  deals_weekendspecial_termsapply: 'Des modalités s’appliquent',
  deeplink_reset_password_password_required: 'Entrez un mot de passe',
  delivery_collection_collection_address_section_title: 'Adresse de récupération',
  delivery_collection_collection_details_section_title: 'DÉTAILS DE LA RÉCUPÉRATION',
  delivery_collection_comments_field_placeholder: 'Que doit savoir notre chauffeur?',
  delivery_collection_header_details_title:
    'Nous vous livrons le véhicule et le récupérons à la fin de la location.',
  delivery_collection_header_title: 'Livraison et récupération',
  delivery_collection_i_want_collected_title: 'Je souhaite faire récupérer le véhicule.',
  delivery_collection_row_collection_details_title: 'RÉCUPÉRATION',
  delivery_collections_title: 'Ajouter une livraison ou une récupération',
  dl_scanning_header: 'Balayage du permis de conduire',
  dl_scanning_info: 'Balayez le #{barcode} au dos de votre permis de conduire',
  dl_scanning_info_barcode: 'code à barres',
  dl_scanning_issue_body:
    'Tenez l’appareil bien droit et centrez le code à barres. S’il fait trop sombre, allumez le flash.',
  dl_scanning_issue_title: 'Difficulté à balayer?',
  done_button_title_key: 'Terminé',
  duplicate_email_error_modal_cta1: 'Ouvrir une session',
  duplicate_email_error_modal_title: 'Adresse courriel déjà utilisée',
  duplicate_email_inline_error: 'Cette adresse courriel est déjà utilisée',
  eligible_with_my_pickup_location_checkbox: 'Compatible avec ma succursale de prise en charge',
  eligible_with_my_pickup_location_modal_body1: 'Succursale de prise en charge\u00a0:\\n#{pickup_location}',
  eligible_with_my_pickup_location_modal_body2:
    'Les allers simples ne sont possibles qu’entre certaines succursales.',
  eligible_with_my_pickup_location_modal_change_pickup_cta: 'Changer la prise en charge',
  eligible_with_my_pickup_location_modal_title:
    'Affichez seulement les succursales de retour qui acceptent un aller simple à partir de votre succursale de prise en charge.',
  email_required_modal_email_field_label: 'Adresse courriel*',
  email_required_modal_text1:
    'Il nous faut une nouvelle adresse courriel pour votre compte Kovara Plus. Celle que nous avons n’est plus utilisable.',
  email_required_modal_text2:
    'Entrez une adresse que personne d’autre n’utilise. Nous y enverrons vos confirmations et vos reçus.',
  email_required_modal_title: 'Mettez à jour votre adresse courriel',
  email_sent: 'Courriel envoyé',
  email_sent_max_attempt_error:
    'Nous ne pouvons plus vous envoyer de courriel pour le moment. Essayez une autre méthode de recherche.',
  enable_camera_permission_body:
    'Pour balayer votre permis, autorisez Kovara à utiliser l’appareil photo dans les paramètres du téléphone.',
  enroll_account_exists_title:
    'Heureux de vous revoir. Vous êtes déjà membre Kovara Plus. Ouvrez une session pour continuer.',
  enroll_confirmation_bullet_four: 'Échanger vos points contre des journées de location gratuites',
  enroll_confirmation_bullet_three: 'Accumuler des points grâce à vos locations',
  enroll_confirmation_bullet_two: 'Recevoir des rappels de prise en charge et de retour',
  enroll_confirmation_learn_more: 'Envie d’en savoir plus?',
  enroll_confirmation_title: 'Bienvenue chez Kovara Plus!',
  enroll_current_address: 'Adresse au dossier',
  enroll_date_of_birth_required_error_message: 'Entrez votre date de naissance',
  enroll_dl_exp_date_required_error_message: 'Entrez la date d’expiration',
  enroll_dl_issue_date_required_error_message: 'Entrez la date de délivrance',
  enroll_drivers_license_required_error_message: 'Entrez votre numéro de permis de conduire',
  enroll_email_title: 'Courriel',
  enroll_exit_dialog_message: 'Voulez-vous vraiment quitter?',
  enroll_first_name_required_error_message: 'Entrez votre prénom',
  enroll_keep_this_address: 'Vous avez déjà loué chez nous. Voulez-vous utiliser l’adresse à votre dossier?',
  enroll_last_name: 'Nom de famille',
  enroll_last_name_min_length_error_message: 'Le nom de famille doit comporter au moins 2 caractères',
  enroll_last_name_required_error_message: 'Entrez votre nom de famille',
  enroll_license_issued_by: 'Permis délivré par',
  enroll_sign_up_title: 'Je souhaite recevoir des offres par courriel.',
  enroll_terms_and_conditions_string: 'Modalités',
  enroll_third_step_title:
    'Vous y êtes presque! Il ne manque que votre téléphone, votre courriel et un mot de passe.',
  enrollment_address1_required_error_message: 'Entrez votre adresse',
  enrollment_city_required_error_message: 'Entrez votre ville',
  enrollment_email_required_error_message: 'Entrez votre adresse courriel',
  enrollment_postal_code_required_error_message: 'Entrez votre code postal',
  enrollment_required_error_message: 'Entrez votre numéro de téléphone',
  enrollment_terms_field_error: 'Pour continuer, acceptez les modalités',
  estimated_payment_disclaimer:
    'Il s’agit d’une estimation. Le montant définitif est établi au retour du véhicule.',
  eu_terms_footer_text: 'Modalités supplémentaires',
  extras_ada_limited_advance_notice_modal_body:
    'Votre choix\u00a0: #{item}. Avant que vous preniez le volant, un installateur agréé doit effectuer ou vérifier l’installation. Pour confirmer votre réservation, #{call_instruction}.',
  extras_ada_limited_advance_notice_modal_body_call:
    'appelez au #{phone_number} avec votre numéro de réservation',
  extras_adaptive_equipment_fee_waived: 'Frais annulés',
  extras_adaptive_equipment_modal_description_new:
    'Votre choix\u00a0: #{item}. La conduite du véhicule peut changer, et un installateur agréé doit effectuer ou vérifier l’installation. Nous vous contacterons pour confirmer tous les détails de votre réservation.',
  extras_how_many: 'Combien?',
  extras_protections_continue_to_equipment_cta: 'Choisir l’équipement',
  extras_protections_disclaimer_section_description:
    'Vous pouvez aussi ajouter une protection au comptoir, à la prise en charge.',
  extras_protections_disclaimer_section_title: 'Vous hésitez encore?',
  extras_protections_page_level_disclosure_text:
    'En continuant, vous confirmez avoir lu les renseignements sur les protections. Elles sont facultatives, et votre assurance ou votre carte de crédit vous couvre peut-être déjà.',
  faceid_signin_title: 'Envie d’ouvrir une session plus vite, par reconnaissance faciale?',
  filter_view_navigation_title: 'Filtres de prise en charge',
  fingerprint_sensor_header: 'Ouvrir une session Kovara',
  fingerprint_signin_one: 'Envie d’ouvrir une session plus vite, avec votre empreinte digitale?',
  flight_details_help_description_multi_terminal:
    'Cet aéroport compte plusieurs aérogares. Indiquez votre vol\u00a0: nous saurons ainsi où et quand vous atterrissez.',
  forgot_member_number_continued: 'Votre numéro de membre figure aussi dans nos courriels Kovara Plus.',
  forgot_password_email_member_number_title: 'Courriel ou numéro de membre',
  forgot_password_email_sent_message:
    'Consultez vos courriels. Nous vous avons envoyé un lien pour réinitialiser votre mot de passe.',
  forgot_password_helper_member_number:
    'Votre numéro de membre figure dans chaque courriel Kovara Plus que nous vous envoyons. Vous n’en trouvez aucun? Appelez-nous, nous vous aiderons.',
  forgot_password_instructions_message:
    'Pour réinitialiser votre mot de passe, entrez votre nom et votre adresse courriel.',
  forgot_password_last_name_title: 'Nom de famille',
  gdpr_marketing_optin_lang:
    'En vous inscrivant aux courriels promotionnels, vous acceptez que Kovara vous envoie par courriel des offres, des nouvelles et des sondages, et utilise vos coordonnées et votre historique de location pour vous présenter des publicités adaptées, y compris sur d’autres sites et dans les médias sociaux. Votre consentement est facultatif. Vous pouvez le retirer en tout temps grâce au lien de désabonnement présent dans chacun de ces courriels ou en communiquant avec nous. Pour savoir comment nous utilisons vos données et quels sont vos droits, consultez notre #{policies}.',
  general_prepay_policies: 'Modalités du paiement immédiat',
  get_receipt_body_line_1: 'Les membres Kovara Plus peuvent ouvrir une session pour voir tous leurs reçus.',
  get_receipt_body_line_2:
    'Pas encore membre? Entrez le nom de famille et le numéro de permis de conduire utilisés pour la location.',
  get_receipt_last_name: 'Nom de famille*',
  get_receipt_signin: 'Ouvrir une session',
  hosted_prepay_page_error_text:
    'La carte de crédit n’a pas été autorisée. Aucun montant n’a été débité. Entrez à nouveau les renseignements de votre carte.',
  info_modal_forgot_confirmation_details:
    'Votre numéro de confirmation figure dans le courriel de confirmation. Introuvable? Touchez «\u00a0Continuer\u00a0» pour nous appeler au #{phone_number}.',
  info_modal_travel_purpose_first_button: 'Affaires',
  info_modal_travel_purpose_title: 'Voyagez-vous pour affaires ou pour vos loisirs?',
  info_modal_velmora_details: 'Nos partenaires ont toutefois des succursales à proximité\u00a0:',
  info_modal_velmora_title: 'Désolés, il n’y a pas encore de succursale Kovara dans ce secteur.',
  invalid_email_error_modal_cta: 'Modifier le courriel',
  invalid_email_error_modal_title: 'Vérifiez votre adresse courriel',
  invalid_email_inline_error: 'L’adresse courriel n’est pas valide',
  key_facts_additional_liabilities_collection_fee: 'Frais de récupération du véhicule',
  key_facts_additional_rental_policies_title: 'Autres modalités de location',
  key_facts_contact_information_branch:
    'Pour toute question sur votre location, contactez la succursale de prise en charge.',
  key_facts_damage_theft:
    'Pendant la location, vous êtes responsable des dommages causés au véhicule, de sa perte et de son vol. Si votre location comprend une exonération des dommages ou une protection contre le vol, vous payez au plus la franchise dans les cas couverts. Son montant et les exceptions figurent dans votre contrat de location.',
  key_facts_equipment_products_title: 'Équipement',
  key_facts_minimum_requirements_title: 'Exigences minimales de location',
  key_facts_no_equipment: 'Aucun équipement facultatif n’est offert pour cette location.',
  key_facts_no_protections: 'Aucune protection facultative n’est offerte pour cette location.',
  kplus_terms_and_conditions_navigation_title: 'Modalités de Kovara Plus',
  late_news_booked_lost_text:
    'La connexion a été coupée pendant que vous réserviez, et nous ne pouvons pas le savoir d’ici. Cherchez notre courriel de confirmation ou appelez-nous avant de réserver à nouveau.',
  late_news_booked_lost_title: 'Votre réservation est-elle faite?',
  late_news_cancelled_lost_text:
    'La connexion a été coupée pendant que vous l’annuliez, et nous ne pouvons pas le savoir d’ici. Cherchez notre courriel de confirmation ou appelez-nous.',
  late_news_cancelled_lost_title: 'Votre réservation est-elle annulée?',
  late_news_card_lost_text:
    'La connexion a été coupée pendant que vous ajoutiez une carte. Regardez vos modes de paiement avant de l’ajouter à nouveau.',
  late_news_card_lost_title: 'Votre carte est-elle enregistrée?',
  late_news_card_text:
    'La connexion a été coupée pendant que vous ajoutiez une carte, mais elle est enregistrée. Vous la trouverez parmi vos modes de paiement et pouvez maintenant en ajouter une autre.',
  late_news_changed_lost_text:
    'La connexion a été coupée pendant que vous la modifiiez, et nous ne pouvons pas le savoir d’ici. Cherchez notre courriel de confirmation ou appelez-nous.',
  late_news_changed_lost_title: 'Votre réservation est-elle modifiée?',
  late_news_joined_lost_text:
    'La connexion a été coupée pendant votre inscription, et nous ne pouvons pas le savoir d’ici. Cherchez notre courriel de bienvenue ou appelez-nous avant de vous inscrire à nouveau.',
  late_news_joined_lost_title: 'Êtes-vous déjà membre?',
  late_news_signed_out_text:
    'La réponse a tardé, mais tout est bien arrivé. Ouvrez une session pour voir votre réservation.',
  location_details_hours_header: 'HEURES DE LA SEMAINE',
  location_details_info_header: 'DÉTAILS DE LA SUCCURSALE',
  location_details_more_policies: 'Autres politiques',
  location_details_pickup_body:
    'Besoin qu’on vous conduise à la succursale? Réservez d’abord votre véhicule, puis appelez la succursale. Ce service n’est pas offert partout et dépend des conditions locales.',
  location_details_pickup_header: 'BESOIN DE TRANSPORT?',
  location_details_pickup_title: 'Nous passons vous prendre',
  location_details_policies_header: 'POLITIQUES',
  location_details_select_location_title: 'Choisir la succursale',
  location_details_title: 'Détails de la succursale',
  location_filter_location_type_header_title: 'TYPE DE SUCCURSALE',
  location_filter_locations_with_availability_title: 'Succursales avec véhicules disponibles',
  location_filter_truck_title: 'Camions',
  location_filters_select_date_time_error:
    'Pour filtrer, choisissez les dates et les heures de prise en charge et de retour.',
  location_prompt_description:
    'Activez cette fonction et autorisez toujours l’accès à votre position. Vous recevrez les renseignements au bon moment, par exemple les consignes de retour à l’approche de la succursale.',
  location_prompt_title: 'Des renseignements sur votre location selon votre position',
  location_search_truck_rental: 'CAMIONS',
  location_services_always_denied_error:
    'L’application ne peut pas vous localiser. Autorisez l’accès à votre position dans les paramètres du téléphone pour trouver les succursales près de vous.',
  locations_confirm_delete_recents_message:
    'Voulez-vous vraiment effacer votre historique récent? (Vos succursales favorites seront conservées.)',
  locations_empty_query_title: 'Désolés, aucune succursale ne correspond à «\u00a0#{query}\u00a0».',
  locations_list_section_title: 'LISTE DES SUCCURSALES',
  locations_map_after_hours_return_label: 'Retour hors des heures d’ouverture #{about}',
  locations_map_fallback_title:
    'Désolés, nous n’avons trouvé aucune succursale dans ce secteur. Essayez d’élargir votre recherche.',
  locations_map_flexible_travel_button: 'Dates flexibles?',
  locations_map_hide_hours: 'MASQUER LES HEURES',
  locations_map_location_hours_operation: 'Heures d’ouverture de la succursale\u00a0:',
  locations_map_sold_out: 'Complet – Choisissez une autre succursale',
  locations_map_view_hours: 'VOIR LES HEURES',
  locations_nearby_title: 'Succursales à proximité',
  locations_pickup_search_placeholder: 'Succursale de prise en charge',
  locations_return_search_placeholder: 'Succursale de retour',
  locations_scrolls_title: 'Haut de la page',
  login_action_title: 'Ouvrir une session',
  login_dont_have_an_account_title: 'Pas encore membre?',
  login_email_or_member_number_required: 'Entrez votre courriel ou numéro de membre',
  login_first_name_required_error_message: 'Entrez votre prénom',
  login_forgot_title: 'Oublié?',
  login_identification_label: 'Courriel / Numéro de membre',
  login_last_name_required_error_message: 'Entrez votre nom de famille',
  login_password_required_error_message: 'Entrez votre mot de passe',
  login_stay_signed_in_label: 'Garder ma session ouverte',
  login_title: 'Ouvrir une session',
  login_unrecognized_characters_inline_error: 'Caractères non reconnus. Tapez le texte de nouveau.',
  lookup_rental_consent_disclaimer:
    'En continuant, vous acceptez de recevoir à ce numéro un seul message texte automatisé de Kovara, avec un lien vers votre location. Des frais de messagerie et de données peuvent s’appliquer.',
  lookup_rental_email: 'Adresse courriel*',
  lookup_rental_email_cta: 'Adresse courriel',
  lookup_rental_email_disclaimer:
    'Entrez l’adresse donnée pour la location. Nous vous enverrons un lien par courriel.',
  lookup_rental_last_name: 'Nom de famille*',
  lookup_rental_phone_disclaimer:
    'Entrez le numéro donné pour la location. Nous vous enverrons un lien par message texte.',
  lookup_rental_subtitle: 'Quelle location recherchez-vous?',
  mapview_enter_dates_times_black_tooltip:
    'Indiquez vos dates et vos heures pour obtenir des résultats précis.',
  mapview_one_way_not_eligible_error: 'Non compatible avec votre succursale de prise en charge.',
  mapview_one_way_not_eligible_find_return_location_error:
    'Trouvez une succursale de retour qui accepte un aller simple à partir de votre succursale de prise en charge.',
  mapview_pickup_date_time: 'Prise en charge\u00a0:',
  mapview_pickup_location_error:
    'Désolés, aucune succursale de prise en charge ne correspond à votre recherche. #{search_link} ou modifiez vos filtres.',
  mapview_pickup_location_not_supported_yellow_tooltip:
    'Un véhicule pris à cette succursale ne peut pas être retourné à une autre.',
  mapview_pickup_location_section: 'SUCCURSALE DE PRISE EN CHARGE',
  mapview_return_location_error:
    'Désolés, aucune succursale de retour ne correspond à votre recherche. #{search_link} ou modifiez vos filtres.',
  mapview_return_location_not_supported_yellow_tooltip:
    'Cette succursale n’accepte pas les allers simples à partir de votre succursale de prise en charge.',
  mapview_return_location_section: 'SUCCURSALE DE RETOUR',
  mapview_select_date_time_cta: 'Choisir la date et l’heure',
  member_signed_out:
    'Pour votre sécurité, nous avons fermé votre session. Ouvrez-la de nouveau pour continuer.',
  menu_customer_support: 'Aide et service à la clientèle',
  menu_look_up_a_location: 'Trouver une succursale',
  menu_section_reservations_location_search: 'RÉSERVATIONS ET SUCCURSALES',
  message_sent: 'Message texte envoyé',
  message_sent_max_attempt_error:
    'Nous ne pouvons plus vous envoyer de message texte pour le moment. Essayez une autre méthode de recherche.',
  modal_analytics_reminder_details:
    'Nous recueillons des données sur votre utilisation de l’application afin de l’améliorer. Touchez «\u00a0Continuer\u00a0» pour continuer à l’autoriser, ou modifiez vos paramètres de confidentialité. Vous pouvez le faire en tout temps dans les paramètres de l’application.',
  modify_reservation_prepay_dialog_title: 'Voulez-vous vraiment modifier cette réservation?',
  modify_return_location: 'SUCCURSALE DE RETOUR',
  modify_return_pickup: 'PRISE EN CHARGE',
  more_list_section_message: 'Ces succursales ne correspondent pas à tous vos filtres.',
  my_profile_dnr_text:
    'Une question reste à régler dans votre compte. D’ici là, nous ne pouvons pas vous louer de véhicule. Communiquez avec nous, nous vous aiderons.',
  no_locations_modal_details: 'Désolés, aucune succursale ne correspond à vos filtres.',
  no_locations_modal_title: 'Aucune succursale trouvée',
  no_vehicle_classes_avail_body:
    'Désolés, la catégorie de véhicule choisie n’est pas disponible à cette succursale. Consultez les succursales à proximité ou voyez les autres catégories offertes ici.',
  no_vehicle_classes_avail_title: 'Catégorie non disponible à cette succursale',
  no_vehicle_classes_avail_view_nearby: 'Voir les succursales proches',
  notification_settings_rental_assistant_details:
    'L’application reconnaît quand vous êtes près des succursales de votre location. Elle vous montre alors ce qui vous aide, comme le chemin depuis l’aérogare ou le retour en dehors des heures d’ouverture.',
  notifications_after_hours_alert_message:
    'Vous retournez le véhicule en dehors des heures d’ouverture? Voici comment faire à cette succursale.',
  notifications_current_rental_alert_message:
    'Bonjour #{name}, votre location se termine bientôt. Pensez à retourner le véhicule à #{time}.',
  notifications_upcoming_rental_alert_message: 'À bientôt, #{name}! Votre véhicule sera prêt à #{time}.',
  notifications_wayfinding_alert_message:
    'Bienvenue. La succursale #{name} est tout près. Avez-vous besoin d’aide pour la trouver?',
  on_rent_adjustments_subtitle: 'Rabais',
  on_rent_charges_summary: 'SOMMAIRE DES FRAIS',
  on_rent_payment_company_account_name: 'Compte d’entreprise',
  on_rent_payment_tooltip_modal_description:
    'Pour changer de mode de paiement, appelez la succursale au #{PhoneNumber}. Nous sommes là pour vous aider.',
  on_rent_payment_tooltip_modal_header: 'Payer autrement?',
  on_rent_return_location: 'Succursale de retour',
  onboarding_scene4_title: 'Accumulez des points pour des journées gratuites',
  onboarding_welcome: 'BIENVENUE!',
  one_way_modal_bullet1: 'Certaines succursales n’autorisent pas le retour à une autre succursale.',
  one_way_modal_message:
    'Avec un aller simple, vous prenez le véhicule à une succursale et le retournez à une autre. Ce n’est pas toujours possible, pour les raisons suivantes\u00a0:',
  one_way_modal_title: 'Aller simple\u00a0: retour à une autre succursale',
  one_way_not_eligible_modal_body1:
    'Nous n’offrons pas d’aller simple entre #{pickup_location} et #{return_location} pour le moment.',
  one_way_not_eligible_modal_body2:
    'Changez la succursale de prise en charge #{and_or_label} la succursale de retour, puis réessayez.',
  one_way_not_eligible_modal_change_pickup_cta: 'Changer la succursale de prise en charge',
  one_way_not_eligible_modal_search_return_cta: 'Chercher une autre succursale de retour',
  one_way_not_eligible_modal_title: 'L’aller simple n’est pas possible entre ces succursales.',
  payment_charge_EU_disclaimer:
    'À l’envoi des modifications, un montant de #{amount} sera porté à votre carte.',
  payment_line_item_fee_waived: 'Frais annulés',
  payment_options_modal_info_pay_later_description:
    'Vous payez au comptoir à la prise en charge. Annulation possible en tout temps.',
  payment_options_modal_info_pay_later_description_volatile:
    'Vous payez au comptoir, dans la devise de votre destination, à la prise en charge. Annulation possible en tout temps.',
  pin_auth_instructions_message:
    'Pour utiliser votre compte d’entreprise, entrez les trois premiers caractères du nom de votre entreprise ou votre NIP.',
  pin_auth_navigation_title: 'Entrez votre NIP',
  pin_auth_pin_header: 'NIP*',
  points_redemption_modal_message:
    'Si vous avez réservé avec vos points et retourné le véhicule plus tôt, les points inutilisés ne sont pas remis automatiquement dans votre compte. Une fois votre reçu final en main, demandez leur remise au Service aux membres de Kovara Plus.',
  points_redemption_modal_title: 'Retour hâtif?',
  policies_title: 'Politiques de la succursale',
  policy_details_title: 'Politiques',
  post_check_in_adjustment_section_title: 'Compte d’entreprise',
  post_checkin_cancel_modal_content:
    'Votre enregistrement et votre réservation seront annulés. Voulez-vous vraiment annuler?',
  post_checkin_confirmation_cancel_text:
    'Besoin d’annuler votre réservation? Appelez au #{PhoneNumber}. Nous sommes là pour vous aider!',
  post_checkin_confirmation_missed_pickup_text:
    'Vous avez manqué l’heure de prise en charge? Appelez au #{PhoneNumber}. Nous vous aiderons à modifier ou à annuler votre réservation!',
  post_checkin_exit_without_modifying_modal_content:
    'Votre réservation restera telle qu’elle était. Pour obtenir de l’aide, appelez au #{PhoneNumber}',
  post_checkin_modify_modal_content:
    'Après l’enregistrement, vous pouvez modifier #{BoldContent}. Les tarifs et les prix peuvent varier, et vous pouvez quitter à tout moment. Voulez-vous vraiment continuer?',
  post_checkin_modify_modal_content_bold:
    'uniquement l’heure de prise en charge, les protections et les options',
  prepayment_terms_conditional_modal_subtitle: 'Acceptez les modalités pour continuer.',
  privacy_options_right_to_be_forgotten_clear_modal_body_one:
    'L’application cessera de recueillir des données sur votre utilisation. L’analyse des données sera désactivée.',
  privacy_options_right_to_be_forgotten_clear_modal_title: 'Arrêter la collecte des données d’utilisation?',
  privacy_options_right_to_be_forgotten_info_modal_body_one:
    'Met fin à la collecte de données d’analyse et d’utilisation dans cette application\u00a0: pages consultées, erreurs et arrêts inattendus, enregistrements de l’utilisation des écrans et sondages.',
  profile_change_password_button: 'Changer le mot de passe',
  profile_delete_account_detail:
    'Si vous supprimez votre compte Kovara Plus, vous perdez vos points, votre niveau et vos avantages. Ils ne pourront pas être rétablis.\\n\\nPour continuer, remplissez le formulaire sur notre site Web.',
  profile_delete_account_title: 'Vous souhaitez supprimer votre compte?',
  profile_edit_account_no_account_title:
    'Pour ajouter un compte à votre profil Kovara Plus, communiquez avec le gestionnaire de voyages de votre entreprise.',
  profile_edit_account_title: 'Compte d’entreprise',
  profile_edit_email_title: 'Adresse courriel*',
  profile_edit_member_info_general_subdivision_title: 'Province/État*',
  profile_edit_member_info_non_editable_corp_account:
    'Appelez-nous pour changer le compte d’entreprise de votre profil.',
  profile_edit_member_info_non_editable_member_id_details:
    'Votre numéro de membre ne peut pas être modifié dans l’application. S’il y a une erreur, appelez-nous.',
  profile_edit_member_info_title: 'Renseignements du membre',
  profile_email_header: 'Courriel',
  profile_email_signup_toggle_title: 'Je souhaite recevoir les courriels de Kovara',
  profile_member_header: 'RENSEIGNEMENTS DU MEMBRE',
  profile_password_navigation_title: 'Changer le mot de passe',
  profile_payment_info_header: 'MODES DE PAIEMENT',
  profile_payment_options_billing_edit_warn:
    'Le numéro de facturation ne peut pas être modifié. Pour tout changement, communiquez avec l’administrateur de votre compte.',
  profile_payment_options_delete_billing_message: 'Voulez-vous vraiment supprimer ce numéro de facturation?',
  profile_payment_options_delete_credit_card_message: 'Voulez-vous vraiment supprimer cette carte de crédit?',
  profile_payment_options_edit_screen_title: 'Modes de paiement',
  profile_payment_options_no_credit_card_text: 'Aucune carte de crédit n’est enregistrée dans votre compte',
  profile_payment_options_no_payment_text: 'Aucun mode de paiement n’est enregistré dans votre compte',
  profile_payment_options_payment_is_default: 'C’est votre mode de paiement par défaut',
  profile_payment_options_payment_make_default: 'Utiliser ce mode de paiement par défaut',
  profile_unique_email_required: 'Ajoutez une adresse courriel rien qu’à vous',
  rates_taxes_fees_disclaimer_LAC:
    '*Le total est une estimation. Il comprend les taxes, frais et suppléments connus à ce jour, qui peuvent changer avant le début de la location. Les options ajoutées à la succursale sont facturées en plus. Hors des États-Unis, du Canada, du Royaume-Uni, de l’Irlande, de la France, de l’Allemagne et de l’Espagne, la succursale peut exiger des protections supplémentaires payantes si vous ne présentez pas de preuve d’assurance responsabilité civile.',
  rates_taxes_fees_disclaimer_regular:
    '*Le total est une estimation. Il comprend les taxes, frais et suppléments connus à ce jour, qui peuvent changer avant le début de la location. Les options ajoutées à la succursale sont facturées en plus.',
  redemption_credit_cell_title: 'Rabais en points',
  redemption_days_value_title: 'Journées échangées',
  redemption_expiration_learn_more_modal_message:
    'Vous pouvez échanger des points pour les locations qui se terminent avant leur expiration. Si vous retournez le véhicule plus tard, changez la date de retour pour en profiter à temps.',
  redemption_free_day_subtitle: '#{number_of_days} journée gratuite',
  redemption_free_days_subtitle: '#{number_of_days} journées gratuites',
  redemption_line_item_title: 'Rabais en points',
  redemption_max_redeemable_days_reached_toast: 'Vous ne pouvez pas échanger plus de journées.',
  redemption_modal_points_expire_message:
    'Modifiez la date de retour pour échanger vos points avant leur expiration le #{date}',
  redemption_modal_points_redeem_message: 'Vous pouvez échanger #{points} #{brandname}.',
  redemption_navigation_title: 'Échanger des points',
  redemption_picker_cell_footer: 'Points échangés\u00a0:',
  redemption_picker_cell_title: 'Combien de journées voulez-vous échanger?',
  redemption_points_suspended_modal_title: 'Vos points ne peuvent pas être échangés',
  redemption_points_value_title: 'Points échangés',
  redemption_redeem_point_button_title: 'Échanger des points',
  redemption_redeem_points: 'Échanger des points',
  redemption_redeem_points_modal_message:
    'Vous pouvez échanger #{points} #{brandname} pour cette location. Touchez #{redeempoints} pour en profiter maintenant.',
  redemption_redeem_points_modal_sub_title: 'Vous avez des points à échanger',
  redemption_redeem_points_modal_veh_class_cta: 'Échanger des points',
  rental_checklist_driver_license: 'Apportez votre permis de conduire. La succursale doit voir l’original.',
  rental_checklist_driver_license_link: 'Voir les exigences sur le permis',
  rental_checklist_payment_methods: 'Apportez un mode de paiement accepté par la succursale.',
  rental_checklist_payment_methods_link: 'Voir les modes de paiement acceptés',
  rental_checklist_policies: 'Consultez les politiques de votre succursale.',
  rental_checklist_policies_link: 'Voir les politiques de la succursale',
  rental_checklist_subtitle: 'Conseils pour la prise en charge',
  rental_checklist_title: 'LISTE DE VÉRIFICATION',
  rental_receipt_customer_service: 'Service à la clientèle',
  rental_receipt_misc_section_title: 'Rabais',
  rental_section_title_pickup_location: 'SUCCURSALE DE PRISE EN CHARGE',
  rental_section_title_return_location: 'SUCCURSALE DE RETOUR',
  rentals_cannot_find_title: 'Votre location n’apparaît pas?',
  rentals_lookup_cantfind: 'Introuvable?',
  rentals_lookup_forgot_confirmation_text: 'Numéro de confirmation introuvable?',
  rentals_lookup_last_name_title: 'Nom de famille*',
  rentals_unauth_lookup: 'Vous avez une réservation ou une location en cours? Recherchez-la ici.',
  rentals_unauth_title: 'Ouvrez une session pour voir vos locations',
  renter_age_new_total: 'Votre total est désormais de #{total}, car le prix dépend de l’âge du locataire.',
  reservation_about_your_rental_key_facts_subtitle: 'Un aperçu de vos modalités de location\u00a0:',
  reservation_about_your_rental_rental_policies_link: 'Politiques propres à votre location',
  reservation_age_field_title: 'ÂGE DU LOCATAIRE',
  reservation_cancel_confirm_message:
    'Voulez-vous abandonner vos modifications et garder votre réservation telle qu’elle était?',
  reservation_cancel_discard_confirm_message: 'Voulez-vous vraiment abandonner cette réservation?',
  reservation_cancel_message_title: 'Voulez-vous vraiment annuler cette réservation?',
  reservation_code_input_placeholder: 'Ajouter une promotion ou un compte d’entreprise',
  reservation_code_input_title: 'Ajouter une promotion ou un compte d’entreprise',
  reservation_confirm_modal_close:
    'Si vous quittez maintenant sans enregistrer la réservation dans l’application, il faudra entrer à nouveau votre nom et le numéro de confirmation pour la retrouver.',
  reservation_confirm_modal_title: 'Envie de retrouver vos locations plus vite et de gagner des récompenses?',
  reservation_confirmation_assistance_section_title: 'RENSEIGNEMENTS SUPPLÉMENTAIRES',
  reservation_confirmation_cancel_title: 'Voulez-vous vraiment annuler cette réservation?',
  reservation_confirmation_delivery_collection_section_title: 'LIVRAISON ET RÉCUPÉRATION',
  reservation_confirmation_location_section_pickup_title: 'SUCCURSALE DE PRISE EN CHARGE',
  reservation_confirmation_location_section_return_title: 'SUCCURSALE DE RETOUR',
  reservation_confirmation_payment_method_section_title: 'MODE DE PAIEMENT',
  reservation_confirmation_payment_pick_up_title: 'Payer sur place, au comptoir',
  reservation_does_not_match_modal_body:
    'Nous sommes désolés, cette réservation est liée à un autre compte que le vôtre. Fermez la session, puis ouvrez le lien reçu par courriel ou par message texte pour recommencer.',
  reservation_does_not_match_modal_cta: 'Fermer la session et réessayer',
  reservation_driver_info_email_placeholder: 'Entrez l’adresse courriel de votre choix',
  reservation_driver_info_email_title: 'Adresse courriel*',
  reservation_driver_info_email_toggle_title:
    'Je souhaite recevoir des nouvelles et des offres par courriel.',
  reservation_driver_info_last_name_placeholder: 'Nom de famille*',
  reservation_driver_info_navigation_title: 'Renseignements sur le locataire',
  reservation_driver_info_persist_info_title: 'Mémoriser mes renseignements pour la prochaine fois.',
  reservation_driver_info_phone_placeholder: 'Entrez votre numéro préféré',
  reservation_driver_info_signin: 'Ouvrez une session pour réserver plus vite et accumuler des points.',
  reservation_driver_info_title: 'RENSEIGNEMENTS DU CONDUCTEUR',
  reservation_driver_info_toast: 'Votre session est ouverte.',
  reservation_driver_info_uk_identity_message:
    'Pour les locations au Royaume-Uni, nous pouvons utiliser vos renseignements pour vérifier votre identité.',
  reservation_extras_CDW_long_Desc:
    'L’exonération des dommages (DW) est facultative. Ajoutez-la maintenant ou à la prise en charge. Avec elle, vous ne payez ni les dommages, ni la perte, ni le vol du véhicule loué, à condition de respecter les modalités DW de votre contrat de location.',
  reservation_extras_PEC_long_description:
    'L’assurance des effets personnels (PEC) est facultative. Ajoutez-la maintenant ou à la prise en charge. Elle assure vos effets et ceux de vos passagers, en plus de toute autre assurance. La police complète est disponible à la prise en charge.',
  reservation_extras_PEC_short_description: 'Couvre vos effets dans la voiture.',
  reservation_extras_RAP_long_description:
    'L’assistance routière (RAP) est facultative. Ajoutez-la maintenant ou à la prise en charge. Là où elle est offerte, elle couvre jour et nuit\u00a0: clés perdues, crevaisons, clés enfermées dans la voiture, survoltage de la batterie et livraison de 3 gallons (environ 11 litres) d’essence au plus.',
  reservation_extras_RAP_short_description:
    'Aide sur la route, jour et nuit là où elle est offerte\u00a0: clés perdues, crevaison et plus.',
  reservation_extras_SLP_long_description:
    'L’assurance responsabilité civile complémentaire (SLP) est facultative. Ajoutez-la maintenant ou à la prise en charge. Elle vous couvre, ainsi que les conducteurs autorisés, contre les réclamations de tiers jusqu’à 300\u00a0000\u00a0$\u00a0US. La police complète est disponible à la prise en charge.',
  reservation_extras_SLP_short_description:
    'Couvre tous les conducteurs autorisés contre les réclamations de tiers, jusqu’à 300\u00a0000\u00a0$\u00a0US au total.',
  reservation_extras_equipment_header: 'ÉQUIPEMENT',
  reservation_ldt_oneway_return_location_date_time_needed:
    'Entrez vos dates de prise en charge et de retour pour voir les succursales qui acceptent les allers simples.',
  reservation_ldt_oneway_return_location_entry_field: 'Entrez une succursale de retour',
  reservation_ldt_roundtrip_location_title: 'SUCCURSALE DE PRISE EN CHARGE ET DE RETOUR',
  reservation_location_selection_pickup_header_fallback_title: 'SUCCURSALE',
  reservation_location_selection_pickup_header_title: 'SUCCURSALE DE PRISE EN CHARGE',
  reservation_location_selection_return_header_title: 'SUCCURSALE DE RETOUR',
  reservation_pay_later_cancel_message: 'Annulation en tout temps',
  reservation_pickup_date_cell_title: 'PRISE EN CHARGE',
  reservation_pickup_date_toast: 'Choisissez une date de prise en charge pour continuer.',
  reservation_pickup_time_toast: 'Choisissez une heure de prise en charge pour continuer.',
  reservation_review_additional_info_section_title: 'RENSEIGNEMENTS SUPPLÉMENTAIRES',
  reservation_review_location_section_title: 'SUCCURSALE',
  reservation_review_travel_purpose_question: 'Voyagez-vous pour le compte de #{name} avec cette location?',
  reservation_scheduler_pickup_date_callout: 'Date de prise en charge',
  reservation_scheduler_pickup_time_callout: 'Heure de prise en charge',
  reservation_upgraded_header: 'Surclassement confirmé!',
  reservations_modify_review_book_button_subtitle:
    'Porté à\u00a0: #{card_type} se terminant par #{card_last_digits}',
  reservations_review_add_payment_button_title: 'Ajouter un mode de paiement',
  reservations_review_book_button_subtitle: 'Payer sur place',
  return_changed_text:
    'L’heure ou la succursale de votre retour a changé. Vérifiez les informations, puis confirmez-les.',
  return_confirmed_modal_body: 'Les détails de votre retour sont confirmés!',
  return_different_location_checkbox: 'Retour à une autre succursale',
  return_filter_date_time_required_modal_body:
    'Choisissez les dates et les heures de prise en charge et de retour pour voir les succursales compatibles avec votre succursale de prise en charge.',
  return_modified_modal_body: 'Les détails de votre retour ont été modifiés!',
  return_time_after_hours_return_eligible: 'Possible hors des heures d’ouverture',
  review_collection_lost: 'La récupération est annulée, car vous avez choisi une autre succursale de retour.',
  review_contract_email_notification_banner_title:
    'Les responsables des voyages de #{contract_name} recevront par courriel les détails de cette réservation.',
  review_contract_notification_banner_modify_title:
    'Les responsables des voyages de #{contract_name} recevront par courriel les détails de cette réservation.',
  review_delivery_lost: 'La livraison est annulée, car vous avez choisi une autre succursale.',
  review_payment_options_payment_subtitle: 'Votre carte de crédit ne sera débitée qu’à la prise en charge.',
  review_payment_options_payment_title: 'Payer sur place',
  review_please_enter_additional_information: 'Ajoutez les renseignements supplémentaires pour continuer.',
  review_prepay_policies: 'Modalités du paiement immédiat',
  review_truck_rental_no_redemption_auth:
    'Les points ne peuvent pas être échangés contre la location d’un camion.',
  reward_benefits_gold_tier_text2: '15\u00a0% de points en prime* et',
  reward_benefits_gold_tier_text3: '2 surclassements par année',
  reward_benefits_platinum_tier_text2: '20\u00a0% de points en prime* et',
  reward_benefits_platinum_tier_text3: '4 surclassements par année',
  reward_benefits_silver_tier_text2: '10\u00a0% de points en prime* et',
  reward_benefits_silver_tier_text3: '1 surclassement par année',
  reward_earn_points_plus_tier_text: 'Accumulez des points à chaque location admissible',
  rewards_about_tier_title: 'Les avantages par niveau',
  rewards_banner_next_tier: 'PROCHAIN NIVEAU',
  rewards_current_tier_badge: 'NIVEAU ACTUEL',
  rewards_current_tier_expiration_date_badge: '(NIVEAU ACTUEL JUSQU’AU #{tierExpirationDate})',
  rewards_first_benefit_description:
    'Plus vous louez, plus votre niveau monte, plus vous gagnez de récompenses',
  rewards_legal_points_long_info:
    '*Seules les locations admissibles donnent des points et comptent pour votre niveau. Les points en prime s’ajoutent aux points accumulés pour une location admissible. Les surclassements gratuits dépendent de la disponibilité et ne sont pas offerts dans toutes les catégories de véhicule ni dans toutes les succursales. Pour en savoir plus, consultez les #{terms}.',
  rewards_provide_password_header: 'Entrez votre mot de passe',
  rewards_second_benefit_description:
    'Échangez vos points toute l’année contre des journées de location gratuites',
  rewards_third_benefit_description: 'Profitez chaque année de surclassements gratuits',
  rewards_welcome_almost_gold_platinum_tier: 'Plus que #{day} jour de location avant le prochain niveau',
  rewards_welcome_almost_gold_platinum_tier_plural:
    'Plus que #{days} jours de location avant le prochain niveau',
  rewards_welcome_almost_next_tier: 'Plus que #{number} location(s) avant le niveau #{tier}',
  rewards_welcome_back: 'Heureux de vous revoir, #{name}!',
  rewards_welcome_current_tier: 'Niveau #{tier}',
  rewards_welcome_earn_points_toward_free_rental_days:
    'Accumulez des points pour obtenir des journées de location gratuites',
  rewards_welcome_progress_to_reach_tier: 'Votre progression vers le niveau #{tier}',
  rewards_welcome_start_a_new_rental: 'Échangez-les à votre prochaine location',
  rewards_welcome_tier_info:
    'Vous profitez de #{percent} de points en prime* et de #{number} surclassement gratuit',
  rewards_welcome_tier_info_plural:
    'Vous profitez de #{percent} de points en prime* et de #{number} surclassements gratuits',
  rewards_welcome_you_made_tier: 'Vous avez atteint le niveau #{tier}!',
  rewards_welcome_your_points_and_tier_status: 'MES POINTS ET MON NIVEAU',
  rewardsandbenefits_loyalty_tier: 'Niveau',
  right_to_be_forgotten_success_toast: 'Les données d’analyse et d’utilisation ne sont plus recueillies.',
  save_locally_privacy_options_details:
    'Vos réservations se trouvent dans votre compte. Vous les voyez sur tous vos appareils dès que votre session est ouverte.',
  save_locally_privacy_options_subtitle:
    'Si vous réservez sans compte, l’application peut conserver vos réservations sur ce téléphone. Vous les retrouvez alors dans «\u00a0Mes locations\u00a0» sans entrer votre nom ni le numéro de confirmation. Si vous désactivez cette option, les réservations déjà enregistrées restent sur le téléphone.',
  save_locally_save_in_app_info:
    'L’application conserve cette réservation sur votre téléphone. Vous la retrouverez dans «\u00a0Mes locations\u00a0» sans entrer votre nom ni le numéro de confirmation.',
  save_locally_save_to_retrieve:
    'Voulez-vous enregistrer cette réservation dans l’application? Vous la retrouverez dans «\u00a0Mes locations\u00a0».',
  scan_dl_cta: 'Balayer le permis (facultatif)',
  select_date_time_availability_filter:
    'Choisissez les dates et heures de prise en charge et de retour pour afficher seulement les succursales qui ont des véhicules disponibles.',
  select_date_time_vehicle_filters:
    'Choisissez les dates et heures de prise en charge et de retour pour filtrer par catégorie de véhicule.',
  select_payment_method_add_to_profile: 'Ajouter un mode de paiement au profil',
  select_payment_method_navigation_title: 'Mode de paiement',
  select_payment_method_one_time_payment: 'Nouveau mode de paiement, cette fois seulement',
  send_another_email_cta: 'Renvoyer le courriel',
  send_another_message_cta: 'Renvoyer le message texte',
  settings_clear_data_confirmation_details:
    'Le nom, l’adresse courriel et le numéro de téléphone enregistrés sur ce téléphone seront effacés.',
  settings_clear_data_confirmation_title: 'Effacer les renseignements personnels?',
  settings_item_text_pickup_notification: 'Rappel de prise en charge',
  settings_privacy_allow_targeted_advertising_modal_body:
    'Si vous l’autorisez, nos partenaires publicitaires et nous utilisons des données sur votre utilisation de l’application pour vous montrer des publicités adaptées à vos intérêts. Vous pouvez désactiver cette option en tout temps. Pour faire supprimer les données déjà recueillies, utilisez notre #{link}.',
  settings_privacy_clear_data_modal_content:
    'Efface le nom, l’adresse courriel et le numéro de téléphone que l’application a enregistrés sur ce téléphone pour votre prochaine réservation. Vos réservations et votre compte Kovara Plus restent inchangés.',
  settings_privacy_data_collection_modal_content:
    'Si vous l’autorisez, nous recueillons des données sur votre utilisation de l’application\u00a0: pages consultées, erreurs et arrêts inattendus, enregistrements de l’utilisation des écrans et réponses aux sondages. Ces données nous aident à trouver les erreurs et à améliorer l’application. Vous pouvez désactiver cette option en tout temps.',
  settings_privacy_row_clear_data_title: 'Effacer mes renseignements',
  settings_security_row_touch_id_detail_title:
    'Ouvrez une session Kovara Plus avec votre empreinte digitale au lieu de votre mot de passe.',
  settings_security_row_touch_id_title: 'Session par empreinte',
  sign_in_corp_flow_header_login_error:
    'Ouvrez une session pour ajouter votre numéro de compte d’entreprise, ou revenez en arrière pour ajouter plutôt un compte de club.',
  signout_bar_button_title: 'Fermer la session',
  signout_confirmation_signout_button: 'Fermer la session',
  signout_confirmation_text: 'Voulez-vous vraiment fermer la session de votre compte Kovara Plus?',
  sold_out_modal_body: 'Voyez quelles succursales à proximité ont encore des véhicules.',
  sold_out_modal_see_nearby_locations: 'Voir les succursales proches',
  sold_out_modal_title: 'Aucun véhicule offert à cette succursale aux dates et heures choisies',
  standard_email_address: 'Adresse courriel',
  standard_email_address_required: 'Adresse courriel*',
  standard_last_name_required_field: 'Nom de famille*',
  standard_pickup_title: 'Prise en charge',
  standard_state: 'Province/État',
  standard_state_required: 'Province/État*',
  start_another_res_additional_info_cta: 'Renseignements supplémentaires',
  start_another_res_all_reservation_info_cta: 'Tous les renseignements de la réservation',
  start_another_res_cid_cta: 'Numéro de compte d’entreprise',
  start_another_res_cid_not_available:
    'Désolés, le numéro de compte d’entreprise choisi n’est pas disponible. Retirez-le pour continuer.',
  start_another_res_collection_cta: 'Récupération',
  start_another_res_page_title: 'Quels renseignements souhaitez-vous réutiliser?',
  start_another_res_pickup_return_locations_cta: 'Succursales de prise en charge et de retour',
  terminal_directions_title: 'Itinéraire depuis l’aérogare',
  terms_and_conditions_prepay_title: 'Modalités du paiement immédiat',
  terms_and_conditions_title: 'Modalités de Kovara Plus',
  terms_and_conditions_version_update_prompt_accept_description:
    'Touchez «\u00a0Accepter\u00a0» pour accepter les nouvelles modalités et continuer à profiter de Kovara Plus.',
  terms_and_conditions_version_update_prompt_description:
    'Les modalités de notre programme ont changé le 2 mars 2026. Veuillez lire les #{terms}',
  terms_and_conditions_version_update_prompt_link: 'modalités du programme',
  terms_and_conditions_version_update_prompt_title: 'Nos modalités ont changé',
  terms_screen_title: 'Modalités supplémentaires du contrat de location',
  total_authorized_today_description:
    'Le total #{authorized} aujourd’hui est calculé d’après les modifications apportées à votre location. Il s’agit d’une estimation. Les frais définitifs sont établis au retour du véhicule.',
  touroperator_renter_message: 'Le conducteur paiera ce montant à la prise en charge.',
  trip_summary_pick_up: 'PRISE EN CHARGE',
  trip_summary_title: 'SOMMAIRE DE LA LOCATION',
  truck_location_vehicle_no_redemption_auth: 'Vous ne pouvez pas échanger de points pour un camion.',
  truck_location_vehicle_no_redemption_unauth:
    'Vous ne pouvez pas échanger de points Kovara Plus pour un camion.',
  user_phone_type_customer_service: 'Service à la clientèle',
  user_phone_type_kplus: 'Service aux membres de Kovara Plus',
  user_phone_type_mobile: 'Cellulaire',
  user_phone_type_work: 'Travail',
  vehicle_class_filter_not_avail:
    'Désolés, le filtre par catégorie n’est pas disponible pour certaines succursales ni pour un retour à une autre succursale.',
  vehicle_extras_no_extras_description:
    'Les options ne sont pas offertes en ligne pour cette succursale ou cette catégorie de véhicule. Renseignez-vous sur l’équipement, les protections et plus à la prise en charge.',
  view_terms_and_conditions_promotion: 'Modalités de la promotion',
  weekend_special_educational_dialog_subtitle:
    'Une offre de location avantageuse pour toutes vos fins de semaine.',
  weekend_special_educational_dialog_title: 'Le Weekend Special arrive dans l’application!',
  weekend_special_terms_and_conditions_button_title: 'MODALITÉS DE L’OFFRE',
  weekend_special_terms_and_conditions_navigation_title: 'Modalités de l’offre',
  welcome_screen_header: 'Bonjour, êtes-vous prêt à commencer?',
  young_renter_fee_modal_text:
    'D’après votre date de naissance, vous êtes un jeune conducteur (25 ans ou moins). Un supplément pour jeune conducteur de #{fee_total} a été ajouté à votre total./nPour en voir le détail, consultez votre #{estimated_total}.',
  young_renter_fee_modal_title: 'Supplément pour jeune conducteur',
};

/**
 * The list has a single element, and that element is the table itself rather than a copy, so a
 * change made through an importer's reference would show up for every other importer. The table is
 * not exported under its own name, which leaves this list as the only way to reach it. A key with
 * no entry above simply reads as undefined from this table, so an absent key is different from an
 * entry with an empty text.
 */
export const sections = [texts];
