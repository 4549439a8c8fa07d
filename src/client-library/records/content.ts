/**
 * Describes the reference data an app needs around a booking: countries with their rules, the
 * regions of a country, support contacts and deals. The rule type is used twice in a country, for
 * the issue date and the expiry date of a licence, so one date can be mandatory where the other is
 * unsupported.
 */
export type DateRule = 'MANDATORY' | 'OPTIONAL' | 'UNSUPPORTED';

export interface Country {
  country_code: string;
  /**
   * The three-letter form. `DriverLicenseLookupPayload` and the driver's address on a
   * `RentalTicket` hold three letters, so match those against this member.
   */
  country_iso3_code: string;
  country_name: string;
  country_content: {
    dialing_code: string;
    code: string;
    currency: string;
    /** Who issues driver's licences: the state or the country. Absent where it does not matter. */
    issuing_authority_type?: 'PROVINCIAL' | 'CENTRAL';
    /**
     * Optional independently of `issuing_authority_type`, so neither member proves that the other
     * is there.
     */
    issuing_authority_name?: string;
    license_issue_date: DateRule;
    license_expiry_date: DateRule;
    postal_code_type?: string;
    enable_country_sub_division: boolean;
    /** Whether the box for offers by e-mail is ticked beforehand there. */
    default_email_opt_in?: boolean;
  };
  contracts: { contract_number: string; contract_sub_type: string }[];
}

export interface CountryRegion {
  country_subdivision_code: string;
  country_subdivision_name: string;
}

export type SupportPhoneType =
  | 'CONTACT_US'
  | 'DISABILITIES'
  | 'ROADSIDE_ASSISTANCE'
  | 'KPLUS'
  | 'DNR'
  | 'FORGOT_PASSWORD'
  | 'FRICTIONLESS_CANCEL_MODIFY_HELP'
  | 'FRICTIONLESS_CANCEL_RES'
  | 'FRICTIONLESS_ABANDON_MODIFY';

export interface SupportContacts {
  /**
   * A list, not a map: a phone type can be missing or occur more than once.
   */
  support_phone_numbers: { phone_type: SupportPhoneType; phone_number: string; priority: number }[];
  terms_url?: string;
  privacy_policy_url?: string;
}

export interface Deal {
  cid: string;
  short_title: string;
  small_description: string;
  long_title: string;
  /** HTML */
  long_description: string;
  deals_termsapply: string;
  /** Addresses by width. */
  image: Record<'480' | '640' | '1280', string>;
}

export interface DealsFeed {
  dealsEnabled: boolean;
  messages: { code: string }[];
  promotions: { dealsType: 'local' | 'international'; displayName: string; deals: Deal[] }[];
}
