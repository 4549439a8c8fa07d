import { AppSites, PageIds } from '../build-settings';

export const AppConstants = {
  /** Flags of countries stand below it: "/png/", the country code and ".png". */
  countriesFlagsUrl: `${AppSites.flags}/`,
  /** Where a development build asks for the version of its texts. */
  devContentUrl: '',
} as const;

/** The brands as branches carry them. All but the first are other companies to the user. */
export const BrandConstants = {
  zorvi: 'ZORVI',
  pellmark: 'PELLMARK',
  kovara: 'KOVARA',
  abbreviatedKovara: 'KV',
} as const;

export const BrandLinks = {
  zorvi: `${AppSites.zorvi}/en/home.html`,
  pellmark: `${AppSites.pellmark}/en/home.html`,
} as const;

/** A picture of a map, once a query says of what. */
export const mapStaticPrefix = `${AppSites.maps}/maps/api/staticmap`;

/** The survey about the app. */
export const QualtricsFeedbackUrl = `${AppSites.survey}/jfe/form/${PageIds.surveyForm}`;

/** The code of the young renters' fee among the fees of a price. */
export const youngRenterFeeCode = '00036';

/** In `young_renter_fee_modal` of a check-in: tell the renter about that fee. */
export const showYoungDriverModalValue = 'SHOW_MODAL';

/** Whether a country's driver's licences have an issue date. */
export const licenseDateSupport = {
  MANDATORY: 'MANDATORY',
  OPTIONAL: 'OPTIONAL',
  UNSUPPORTED: 'UNSUPPORTED',
} as const;

export const reservationMethodOfPickup = {
  PICKUP: 'PICK_UP',
  DELIVER: 'DELIVER',
} as const;

/** Codes of branch policies. */
export const policyCategories = {
  CISA: 'CISA',
  CIPT: 'CIPT',
  WSCI: 'WSCI',
  REQ3: 'REQ3',
  REQ4: 'REQ4',
  REQ5: 'REQ5',
  PPD: 'PPD',
} as const;

export const alternatePolicyDisclosureTypes = {
  CONSPICUOUS: 'Conspicuous',
  INCONSPICUOUS: 'Inconspicuous',
} as const;

/** Country codes of three letters, as a rental ticket has them. */
export const countryCodes = {
  canada: 'CAN',
} as const;

export const QuebecSubDivisionCode = 'QC';

export const EuropeanUnionCountryRegion = 'EU';

/** Where an answer wants the flow to go on: the first of `go_to.children`. */
export const goToRoutes = {
  CONFIRMATION: 'CONFIRMATION',
  TIMED_OUT: 'TIMEDOUT',
} as const;

/** The flow that an answer belongs to: `go_to.parent`. */
export const responseParentScreens = {
  checkIn: 'ticket-check-in-flow',
  modifyCheckIn: 'modify-check-in-flow',
} as const;

export const LoyaltyTiers = {
  Plus: 'Plus',
  Silver: 'Silver',
  Gold: 'Gold',
  Platinum: 'Platinum',
} as const;

/** The order of the tiers, lowest first. */
export const loyaltyTierProgress = {
  [LoyaltyTiers.Plus]: 0,
  [LoyaltyTiers.Silver]: 1,
  [LoyaltyTiers.Gold]: 2,
  [LoyaltyTiers.Platinum]: 3,
} as const;

/** Only with an active balance can points be redeemed. */
export const pointsBalanceStatus = {
  Active: 'Active',
  Pending: 'Pending',
  Suspended: 'Suspended',
  Inactive: 'Inactive',
} as const;

/** Descriptions by which adjustments of a price are known. */
export const adjustmentTypes = {
  KOVARA_PLUS_FREE_DAY: 'KOVARA PLUS FREE DAY',
} as const;

/** What limits the days of a vehicle class that can be paid with points. */
export const kplusMaxRedemptionDaysReason = {
  REDEMPTION_NOT_ALLOWED: 'REDEMPTION_NOT_ALLOWED',
  POINTS_BALANCE_LIMIT: 'POINTS_BALANCE_LIMIT',
  DURATION_LIMIT: 'DURATION_LIMIT',
  BUSINESS_LIMIT: 'BUSINESS_LIMIT',
} as const;

/** Codes of vehicle features. */
export const transmissionTypes = {
  MANUAL: '26',
  AUTOMATIC: '25',
} as const;

/** The step of a check-in that offers an upgrade. */
export const upgradeSourcePage = {
  RESERVATION: 'reservation',
  PAYMENT_DETAILS: 'paymentDetails',
} as const;

/** The two ends of a rental. */
export const LocationType = {
  PICK_UP: 'PICK_UP',
  RETURN: 'RETURN',
} as const;
