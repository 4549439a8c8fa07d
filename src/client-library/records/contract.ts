/**
 * Describes a contract and the questions it puts to renters. The questions sit in
 * `ContractDetails.additional_information`; the answers travel in the member of the same name on
 * `ResInitiateRecord` and `CommitRecord`.
 */
export type ContractType = 'CORPORATE' | 'PROMOTION';

/** A question that a company asks its renters. */
export interface ContractField {
  id: string;
  sequence: number;
  name: string;
  helper_text?: string;
  type: 'TEXT' | 'DROPDOWN' | 'DATE';
  required: boolean;
  /** Wanted before prices are shown. */
  validate_additional_info: boolean;
  supported_values: { display_text: string; value: string }[];
}

export interface ContractDetails {
  contract_number: string;
  contract_name: string;
  contract_type: ContractType;
  contract_sub_type?: string;
  contract_accepts_billing: boolean;
  contract_billing_account?: string;
  terms_and_conditions: string;
  marketing_message_indicator: boolean;
  loyalty_sign_up_eligible: boolean;
  third_party_email_notify: boolean;
  third_party_notification?: boolean;
  mob_descriptions?: string[];
  additional_information: ContractField[];
}

/** The answer to a `ContractField`. */
export interface ContractAnswer {
  /**
   * The only required link to the question, since `sequence` and `name` may be absent.
   */
  id: string;
  sequence?: number;
  name?: string;
  /**
   * Text for each field type, so a DATE answer is a string too.
   */
  value: string;
}
