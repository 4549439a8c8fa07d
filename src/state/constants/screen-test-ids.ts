/**
 * Two read-only tables of test identifiers; `as const` keeps each value as a literal type, so a
 * misspelt key fails to compile instead of matching no element.
 */
export const LDTScreenTestIds = {
  rightIconTestId: 'rightIconTestId',
  vehClassModalContentTextTestId: 'vehClassModalTitleTextTestId',
  promoCodeTitleTextTestId: 'promoCodeTitleTextTestId',
  promoCodeDescriptionTestId: 'promoCodeDescriptionTestId',
  dnrErrorTestId: 'dnrErrorTestId',
} as const;

export const locationDetailsTestIds = {
  locationDetailsSection: 'locationDetailsSection',
  locationDetailsStaticMap: 'locationDetailsStaticMap',
  locationDetailsMapPin: 'locationDetailsMapPin',
  locationDetailsNeedPickUp: 'locationDetailsNeedPickUp',
} as const;
