/**
 * Test IDs for the confirmation screen and its parts, kept as literal types.
 */
export const ReservationConfirmationTestIDs = {
  screen: 'reservationConfirmation',
  promotion: 'reservationConfirmationPromotion',
  pickupLocation: 'reservationConfirmationPickupLocation',
  returnLocation: 'reservationConfirmationReturnLocation',
} as const;
