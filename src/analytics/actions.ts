// Filled next.
/** What users do, as web analytics names it. */
export const AnalyticsAction = {
  exitingModalCancel: 'exiting modal:cancel',
  exitingModalContinue: 'exiting modal:continue',
  lookUpRentalCountryIconTap: 'phone number select country:open',
} as const;

/** What is told along with an action. */
export const AnalyticsActionValues = {
  lookUpRentalCountryIconTap: 'phone number select country:open',
} as const;
