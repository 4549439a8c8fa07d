import type { Country, CountryRegion, DateRule, LicenseProfile } from '@/client-library/records';
import type { WheelOption } from '@/design-system/components/dropdown';
import type { ParsedBarCode } from '@/foundation/licence-barcode';

/**
 * Who issued a licence: a country, and there one authority or a state. What people choose is kept by its code, apart from
 * the lists to choose from, which can come later, twice or never. `readIssuer` brings both together, so that the name on
 * the screen, the row of the wheel and the code for the server are always those of one and the same choice.
 */
export interface IssuerChoice {
  /** The code has two letters. A scan tells no name. */
  country?: { code: string; name?: string };
  /** The one authority of the country, as it stands on file. */
  agency?: string;
  /** Or the state: the first one of a country that was just chosen. */
  state?: StateChoice | 'first';
}

interface StateChoice {
  code: string;
  /** Absent for a code that counts only when the country knows it. */
  name?: string;
  /** What holds when it doesn't. */
  otherwise?: IssuerChoice['state'];
}

/** By the three letters of the country. */
export type KnownStates = Partial<Record<string, { region_lists?: readonly CountryRegion[] }>>;

export interface Issuer {
  countryCode?: string;
  countryName?: string;
  /** Its row among the countries, -1 when it has none. */
  countryIndex: number;
  issueDateRule?: DateRule;
  expiryDateRule?: DateRule;
  /** The authority or state. */
  authority?: WheelOption<string>;
  authorityOptions: WheelOption<string>[];
  authorityIndex: number;
  /** One authority issues all licences of the country. */
  hasAgency: boolean;
  /** Whether people see and choose the authority. */
  asksForAuthority: boolean;
  /** The country whose states have yet to be loaded. */
  missingStates?: string;
}

export const issuerOnFile = (licence: Partial<LicenseProfile>): IssuerChoice => ({
  country: licence.country_code ? { code: licence.country_code, name: licence.country_name } : undefined,
  agency: licence.issuing_authority,
  state: licence.country_subdivision_code
    ? {
        code: licence.country_subdivision_code,
        name: licence.country_subdivision_name ?? licence.country_subdivision_code,
      }
    : undefined,
});

export const chooseCountry = (choice: IssuerChoice, { country_code, country_name }: Country): IssuerChoice =>
  country_code === choice.country?.code
    ? choice
    : { country: { code: country_code, name: country_name }, state: 'first' };

/** An authority that issues for the whole country is the only one there, so nothing needs to be kept of it. */
export const chooseAuthority = (
  { country }: IssuerChoice,
  { value, label }: WheelOption<string>,
): IssuerChoice => ({ country, state: { code: value, name: label } });

/** The state of the address on a licence is the one that issued it. */
export function takeScannedIssuer(
  choice: IssuerChoice,
  { issuingCountry, addressState }: ParsedBarCode,
): IssuerChoice {
  const present = issuingCountry === choice.country?.code ? choice : { country: { code: issuingCountry } };
  if (!addressState || isState(present.state, addressState)) return present;
  return { ...present, state: { code: addressState, otherwise: present.state } };
}

const isState = (state: IssuerChoice['state'], code: string) =>
  typeof state === 'object' && state.code === code;

export function readIssuer(
  choice: IssuerChoice,
  countries: readonly Country[],
  knownStates: KnownStates,
): Issuer {
  const countryIndex = countries.findIndex(({ country_code }) => country_code === choice.country?.code);
  const country = countries[countryIndex];
  return country
    ? {
        countryIndex,
        ...readInCountry(choice, country, knownStates[country.country_iso3_code]?.region_lists),
      }
    : { countryIndex, ...readOnFile(choice) };
}

/** The country is not in the list, so nobody knows its rules: the licence goes back as it came. */
function readOnFile({ country, agency, state }: IssuerChoice): Omit<Issuer, 'countryIndex'> {
  return {
    countryCode: country?.code,
    countryName: country?.name,
    issueDateRule: 'OPTIONAL',
    authority: toOption(agency) ?? findState(state),
    authorityOptions: [],
    authorityIndex: -1,
    hasAgency: Boolean(agency),
    asksForAuthority: false,
  };
}

function readInCountry(
  { agency, state }: IssuerChoice,
  { country_iso3_code, country_name, country_content }: Country,
  regions?: readonly CountryRegion[],
): Omit<Issuer, 'countryIndex'> {
  // Some countries come without content.
  const { issuing_authority_type: type, issuing_authority_name, ...rules } = country_content ?? {};
  const states = regions?.map(region => ({
    value: region.country_subdivision_code,
    label: region.country_subdivision_name,
  }));
  const byState = type === 'PROVINCIAL';
  const onlyAgency = type === 'CENTRAL' ? toOption(issuing_authority_name) : undefined;
  const authority = byState ? findState(state, states) : onlyAgency && (toOption(agency) ?? onlyAgency);
  const agencies = onlyAgency ? [onlyAgency] : [];
  const authorityOptions = byState ? (states ?? []) : agencies;

  return {
    countryCode: country_iso3_code,
    countryName: country_name,
    issueDateRule: rules.license_issue_date,
    expiryDateRule: rules.license_expiry_date,
    authority,
    authorityOptions,
    authorityIndex: authorityOptions.findIndex(({ value }) => value === authority?.value),
    hasAgency: onlyAgency !== undefined,
    asksForAuthority:
      Boolean(rules.enable_country_sub_division) && (byState ? states?.length !== 0 : Boolean(onlyAgency)),
    missingStates: byState && !states ? country_iso3_code : undefined,
  };
}

/** Without `states` they are not known yet. */
function findState(
  wanted: IssuerChoice['state'],
  states?: readonly WheelOption<string>[],
): WheelOption<string> | undefined {
  if (wanted === 'first') return states?.[0];
  if (!wanted) return undefined;
  const { code, name, otherwise } = wanted;
  const listed = states?.find(({ value }) => value === code);
  if (listed || name) return listed ?? { value: code, label: name ?? code };
  return states && findState(otherwise, states);
}

const toOption = (name?: string): WheelOption<string> | undefined =>
  name ? { value: name, label: name } : undefined;
