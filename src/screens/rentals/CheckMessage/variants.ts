/** How a link was asked for, and where it went. */
export const CheckMessageVariants = {
  phone: 'phone',
  email: 'email',
  /** To the phone on file of a rental that was found by its number. */
  tripIDPhoneDeepLink: 'tripIDPhoneDeepLink',
  tripIDEmailDeepLink: 'tripIDEmailDeepLink',
} as const;

export type CheckMessageVariant = keyof typeof CheckMessageVariants;
