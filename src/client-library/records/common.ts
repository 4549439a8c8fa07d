/** A picture address with the places "{width}" and "{quality}" still open. */
export interface ImageTemplate {
  path: string;
  supported_widths: number[];
  supported_qualities: string[];
}

/** What the server has to say about a call. One with priority "ERROR" means that nothing was done. */
export interface ServiceMessage {
  code: string;
  message: string;
  priority?: 'ERROR' | 'WARN' | 'INFO';
  /**
   * "silent" is not shown; "callus" asks the user to call; "STATUS_I18N_CODE" leaves the text to the app. Empty
   * when the library made the message.
   */
  display_as?: 'alert' | 'callus' | 'callus_cont' | 'silent' | 'STATUS_I18N_CODE' | '';
  /** For developers: names the field that was refused. */
  tech_message?: string;
  // Only in messages that the library makes for a call without an answer:
  /** The HTTP client's own text. */
  exception?: string;
  /** Which call failed. */
  fetchingKey?: string;
  /** Empty when no answer came. */
  httpStatusCode?: string;
}

/** Where the server wants the flow to go on. `children` holds the step, or "TIMEDOUT" for an expired booking. */
export interface GoTo {
  parent?: string;
  children: string[];
}

export interface Policy {
  code: string;
  description: string;
  /** HTML */
  policy_text: string;
  alternate_policies?: { disclosure: 'Conspicuous' | 'Inconspicuous'; policy_text: string }[];
}

export interface Phone {
  phone_number: string;
  /** `phone_number` with all but its last digits hidden. */
  mask_phone_number?: string;
  phone_type: 'HOME' | 'MOBILE' | 'WORK' | 'FAX' | 'OTHER';
  priority?: number;
  country_code?: string;
  country_name?: string;
}

/** A postal address, as profile, check-in and rental records hold it. */
export interface Address {
  street_addresses: string[];
  city: string;
  country_subdivision_code?: string;
  country_subdivision_name?: string;
  postal?: string;
  country_code: string;
  country_name?: string;
}

/**
 * What the clock at a branch shows: "2027-10-30T20:30". Any text is taken for one, but it is taken for no text: so
 * nothing reads it by the phone's own clock, as `new Date` would. Screens write it as it stands, and `momentAt` tells
 * when it is.
 */
export type ClockText = Pick<string, 'replace' | 'slice' | 'split'>;
