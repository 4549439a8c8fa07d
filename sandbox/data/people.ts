import type { Address, CardType, LoyaltyTier, Phone } from '../../src/client-library/records';

export interface StoredCard {
  kind: 'card';
  /** `payment_reference_id` of the server's records. */
  id: string;
  instrumentId: string;
  alias?: string;
  type: CardType;
  lastFour: string;
  /** "2030-05" */
  expirationDate: string;
}

export interface StoredBillingNumber {
  kind: 'billing';
  id: string;
  alias?: string;
  number: string;
}

export interface License {
  countryCode: string;
  issuingAuthority?: string;
  subdivisionCode?: string;
  number: string;
  issueDate?: string;
  expirationDate?: string;
  birthDate: string;
}

/** A member as the company knows them; answers mask what others should not read. */
export interface Member {
  /** "K1" */
  number: string;
  individualId: string;
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  phones: Phone[];
  address: Address;
  license: License;
  tier: LoyaltyTier;
  points: number;
  pointsStatus: 'Active' | 'Pending' | 'Suspended' | 'Inactive';
  /** The day on which points expire soon. */
  pointsExpireOn?: string;
  nextTier?: { tier: LoyaltyTier; rentals: number; days: number };
  rentalsThisYear: { rentals: number; days: number };
  /** The company account that the member rents for. */
  contractNumber?: string;
  doNotRent: boolean;
  emailUpdateRequired: boolean;
  specialOffers: boolean;
  paymentMethods: (StoredCard | StoredBillingNumber)[];
  preferredPaymentId?: string;
}
