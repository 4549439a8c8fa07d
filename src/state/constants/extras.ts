export const ExtraStatus = {
  INCLUDED: 'INCLUDED',
  MANDATORY: 'MANDATORY',
  HIDDEN: 'HIDDEN',
  WAIVED: 'WAIVED',
  CHARGED: 'CHARGED',
  PREPAID: 'PREPAID',
  OPTIONAL: 'OPTIONAL',
} as const;

export const PaymentLineItemStatus = { PAYLATER: 'PAYLATER', ...ExtraStatus } as const;

/** Whether the branch has an extra, must ask for it, or gives it to nobody. */
export const ExtrasItemAllocation = {
  ON_REQUEST: 'ON_REQUEST',
  FREE_SELL: 'FREE_SELL',
  STOP_SELL: 'STOP_SELL',
} as const;

/** The groups in which the review shows extras. */
export const FormattedExtrasDataTypes = {
  selected: 'selected',
  included: 'included',
  mandatory: 'mandatory',
} as const;

export type FormattedExtrasDataType = keyof typeof FormattedExtrasDataTypes;
