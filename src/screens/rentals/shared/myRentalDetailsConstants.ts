/** Where the server sends the link that shows who the renter is. */
export const DeepLinkDeliveryOptions = {
  email: 'EMAIL',
  phone: 'PHONE',
} as const;

export type DeepLinkDeliveryOption = (typeof DeepLinkDeliveryOptions)[keyof typeof DeepLinkDeliveryOptions];

/** The tabs of "My rentals", and what its route takes as `rentalType`. */
export const MyRentalTabToggleOptions = {
  upcoming: 'Upcoming',
  past: 'Past',
} as const;

export type MyRentalTab = (typeof MyRentalTabToggleOptions)[keyof typeof MyRentalTabToggleOptions];
