import { AppSites } from '@/foundation/build-settings';

/** A member's profile holds no more. */
export const MAX_CREDIT_CARDS = 4;

/** The card page goes to one of these when the user is done. They are compared letter by letter. */
export const PaymentUrls = {
  success: `${AppSites.cardResult}/success.html`,
  failure: `${AppSites.cardResult}/failure.html`,
} as const;

const styleSheets = `${AppSites.content}/content/dam/kovara/functional/mobile-app-support`;

/** How the card page looks, by what the card is entered for. */
export const PaymentCssStyles = {
  ONE_TIME_PAYMENT: `${styleSheets}/ibmHostedPayPage.css`,
  ADD_TO_PROFILE: `${styleSheets}/ibmHostedWalletAddPayment.css`,
  CVV: `${styleSheets}/ibmHostedCVVPage.css`,
  EDIT: `${styleSheets}/ibmHostedWalletEditPayment.css`,
  CHECKIN_ADD_PAYMENT: `${styleSheets}/ibmHostedWalletCheckInAddPayment.css`,
} as const;

/** What the card page of a booking is opened for, in the route parameter `submissionType`. */
export const PaymentMethodSubmissionConst = {
  ONE_TIME_PAYMENT: 'ONE_TIME_PAYMENT',
  ADD_TO_PROFILE: 'ADD_TO_PROFILE',
  CVV: 'CVV',
} as const;

export type PaymentMethodSubmission = keyof typeof PaymentMethodSubmissionConst;

export const CouponType = {
  upgrade: 'UPGRADE',
  freeday: 'FREEDAY',
} as const;

/** Only in these currencies is a booking's subtotal reported. */
export const AvailableCurrencies = {
  EUR: 'EUR',
  USD: 'USD',
  GBP: 'GBP',
} as const;

/** Where the billing account of a booking comes from: typed in, its contract, or nowhere. */
export const BillingTypeValue = {
  CUSTOM: 'CUSTOM',
  EXISTING: 'EXISTING',
  NONE: 'NONE',
} as const;

export const PaymentTypes = {
  CREDIT_CARD: 'CREDIT_CARD',
  PAY_AT_COUNTER: 'PAY_AT_COUNTER',
  BUSINESS_ACCOUNT_APPLICANT: 'BUSINESS_ACCOUNT_APPLICANT',
  USE_EXISTING_BILLING: 'USE_EXISTING_BILLING',
  USE_NEW_BILLING: 'USE_NEW_BILLING',
  ADD_NEW_CREDIT_CARD_TO_PROFILE: 'ADD_NEW_CREDIT_CARD_TO_PROFILE',
  ADD_ONE_TIME_PAYMENT: 'ADD_ONE_TIME_PAYMENT',
  DEBIT_CARD: 'DEBIT_CARD',
} as const;

export const CreditCardTypes = {
  VISA: 'VISA',
  MASTERCARD: 'MASTERCARD',
  AMEX: 'AMERICAN_EXPRESS',
  DISCOVER: 'DISCOVER',
} as const;
