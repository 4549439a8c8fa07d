import type { Country } from '../../src/client-library/records';
import type { License, Member, Person } from './people';
import { yearsFrom } from './time';

/** What a licence number's ending stands for. */
type LicenseKind = 'KP' | 'NL' | 'OTHER' | 'ID' | 'YOUNG' | 'DNR';

export interface FoundDriver {
  kind: LicenseKind;
  /** With the last name that was searched for. */
  person: Person;
  /** Behind the ending "KP". */
  member?: Member;
}

interface LicenseQuery {
  number: string;
  lastName: string;
  country: Country;
}

/** The driver whom a licence number belongs to. */
export function findDriver(
  { number: typed, lastName, country }: LicenseQuery,
  members: Record<string, Member>,
  today: string,
): FoundDriver | undefined {
  const number = typed.trim().toUpperCase();
  const kind = kinds.find(ending => number.endsWith(ending));
  if (!kind) return undefined;

  if (kind === 'KP') {
    const member = Object.values(members).find(({ license }) => license.number === number) ?? members.K1;
    return member && { kind, member, person: { ...member, lastName } };
  }
  return {
    kind,
    person: {
      firstName: 'Pat',
      lastName,
      email: 'pat@example.com',
      phones: [{ phone_number: '07700900123', phone_type: 'MOBILE', priority: 1, country_code: 'GB' }],
      address: {
        street_addresses: ['3 Castle Street', ''],
        city: 'York',
        country_subdivision_code: 'YOR',
        postal: 'YO1 8NN',
        country_code: 'GB',
      },
      license: {
        ...issuedBy(country),
        number,
        issueDate: yearsFrom(today, -2),
        expirationDate: yearsFrom(today, 6),
        birthDate: kind === 'YOUNG' ? yearsFrom(today, -22) : '1987-03-14',
      },
    },
  };
}

const kinds: LicenseKind[] = ['KP', 'NL', 'OTHER', 'ID', 'YOUNG', 'DNR'];

function issuedBy({
  country_code,
  country_content,
}: Country): Pick<License, 'countryCode' | 'issuingAuthority' | 'subdivisionCode'> {
  return {
    countryCode: country_code,
    issuingAuthority: country_content.issuing_authority_name,
    subdivisionCode: sampleStates[country_code],
  };
}

/** Where states issue the licences: the states of the sample licences that a camera can read. */
const sampleStates: Record<string, string> = { US: 'NY', CA: 'ON' };
