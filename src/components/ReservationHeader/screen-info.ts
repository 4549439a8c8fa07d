/*
 * Describes the booking header screen by screen, as plain data keyed by route name. An entry says
 * which step the screen is, which title it has and what stands left and right of it; what a press
 * does is decided elsewhere. The value type includes undefined, so whoever looks up a route must
 * handle one that isn't listed. If two route constants had the same value, the later entry would
 * replace the earlier one. The discard label shares its text key with the confirming answer of the
 * booking dialog in discardTexts, so both read the same.
 */
import type { IconName } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import type { TextKey } from '@/localization';

/**
 * All fields are optional, and a screen sets only what it needs: those with a header of their own
 * set just hideHeader. The steps match the four bars of the header. Given to useStepProgress, step
 * 2 fills the bars 0 and 1 and leaves 2 and 3 empty, while a screen without a step leaves the bars
 * as they were.
 */
interface ScreenInfo {
  /** Which of the four steps of a booking this is. */
  step?: 1 | 2 | 3 | 4;
  /** Without it the title comes from what the screen shows. */
  titleKey?: TextKey;
  /** The title while a booked reservation is changed. */
  modifyTitleKey?: TextKey;
  /**
   * The exact name matters: the header attaches its arrow-back ref only for "chevronLeft". The PIN
   * screen with "back" and the points screen with "x2" go without it. A screen that leaves this
   * out, such as the first step, names no icon of its own.
   */
  leftIconName?: IconName;
  /**
   * Drawn in the large size, where the left icon is medium. No entry combines it with a left icon
   * or a right label. With a label as well, the header would draw two buttons side by side that
   * run the same handler.
   */
  rightIconName?: IconName;
  /**
   * Only the text of the button. The header calls one handler for each right button and passes it
   * nothing, so a new label alone gives no new action. Most often it is DISCARD; the class list
   * and the vehicle filters use it for filtering and resetting instead, which makes the class list
   * the one numbered step without a discard button.
   */
  rightButtonLabelKey?: TextKey;
  /** The screen has a header of its own, or none. */
  hideHeader?: boolean;
}

/** On the right, it asks whether to give the booking up. */
export const DISCARD = 'reservation_cancel_discard_confirm_button';

/** What the header shows on each screen of a booking. */
export const screenInfo: Record<string, ScreenInfo | undefined> = {
  [RouteConstants.ldtScreen]: {
    step: 1,
    titleKey: 'reservation_navigation_title_key',
    modifyTitleKey: 'reservation_navigation_in_modify_title_key',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.vehicleClass]: {
    step: 2,
    titleKey: 'reservation_class_select_navigation_title',
    modifyTitleKey: 'reservation_modify_class_select_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: 'filter_details_title',
  },
  [RouteConstants.vehicleExtras]: {
    step: 3,
    titleKey: 'reservation_extras_navigation_title_new',
    modifyTitleKey: 'reservation_modify_extras_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.reviewAndReserve]: {
    step: 4,
    titleKey: 'reservation_review_navigation_title',
    modifyTitleKey: 'reservation_modify_review_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.reservationPaymentMethod]: {
    titleKey: 'select_payment_method_navigation_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.reservationPaymentMethodWebview]: {
    titleKey: 'select_payment_method_navigation_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.timePickerScreen]: {
    titleKey: 'reservation_calendar_pickup_return_time_header',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.calendar]: {
    titleKey: 'reservation_calendar_pickup_return_date_header',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.vehicleClassDetails]: {
    titleKey: 'reservation_class_details_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.taxesAndFees]: { titleKey: 'class_details_fees_title', leftIconName: 'chevronLeft' },
  [RouteConstants.deliveryAndCollection]: {
    titleKey: 'delivery_collection_header_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.keyFactsAboutRental]: {
    titleKey: 'reservation_about_your_rental_section_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.passengerVanTerms]: {
    titleKey: 'reservation_policy_terms_and_conditions_title',
    rightIconName: 'x2',
  },
  [RouteConstants.extraInfo]: { leftIconName: 'chevronLeft' },
  [RouteConstants.accountTermsAndConditions]: { leftIconName: 'chevronLeft' },
  [RouteConstants.reservationConfirmation]: {
    titleKey: 'reservation_confirmation_navigation_title',
    rightIconName: 'x2',
  },
  [RouteConstants.prepayPolicies]: { titleKey: 'terms_and_conditions_prepay_title', rightIconName: 'x2' },
  [RouteConstants.vehicleClassRentalTerms]: { titleKey: 'terms_screen_title', rightIconName: 'x2' },
  [RouteConstants.filterByVehicleClass]: { titleKey: 'vehicle_class_modal_title', rightIconName: 'x2' },
  [RouteConstants.vehicleFilters]: {
    titleKey: 'class_select_filter_screen_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: 'filter_reset_button_title',
  },
  [RouteConstants.branchInfoWebviewModal]: { rightIconName: 'x2' },
  [RouteConstants.reservationPrivacyWebViewModal]: { titleKey: 'privacy_policy_link', rightIconName: 'x2' },
  [RouteConstants.reservationSMSWebviewModal]: { titleKey: 'autocomm_sms_terms', rightIconName: 'x2' },
  [RouteConstants.flightDetailScreen]: {
    titleKey: 'flight_details_screen_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.filterAirlineScreen]: {
    titleKey: 'flight_details_screen_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.driverDetails]: {
    titleKey: 'reservation_driver_info_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.authSignIn]: { titleKey: 'reservation_driver_info_navigation_title' },
  [RouteConstants.keyFactsPolicyWebView]: { titleKey: 'policy_details_title', leftIconName: 'chevronLeft' },
  [RouteConstants.cidPinAuthentication]: { titleKey: 'pin_auth_navigation_title', leftIconName: 'back' },
  [RouteConstants.contractAdditionalInformation]: {
    titleKey: 'additional_information_navigation_title',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.regionMandatedCoverage]: {
    titleKey: 'LAC_Legal_Skip_Modal_header',
    leftIconName: 'chevronLeft',
  },
  [RouteConstants.selectPaymentOption]: {
    titleKey: 'choose_your_rate_navigation_title',
    leftIconName: 'chevronLeft',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.startAnotherReservation]: { titleKey: 'start_another_res_cta', rightIconName: 'x2' },
  [RouteConstants.redeemPointsScreen]: {
    titleKey: 'redemption_navigation_title',
    leftIconName: 'x2',
    rightButtonLabelKey: DISCARD,
  },
  [RouteConstants.map]: { hideHeader: true },
  [RouteConstants.locationDetails]: { hideHeader: true },
  [RouteConstants.locationSearch]: { hideHeader: true },
  [RouteConstants.sippPolicyRequirement]: { hideHeader: true },
};
