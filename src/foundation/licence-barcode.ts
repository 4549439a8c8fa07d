import { readClock } from '@/client-library/utils/clock';

type IssuingCountry = 'US' | 'CA';

/** What the barcode of a North American driver's licence tells. What it lacks is absent. */
export interface ParsedBarCode {
  issuingCountry: IssuingCountry;
  firstName?: string;
  lastName?: string;
  addressStreet?: string;
  addressStreet2?: string;
  addressZip?: string;
  addressCity?: string;
  /** The code of a state or province. */
  addressState?: string;
  /** "1987-03-14", like the other dates. */
  birthDate?: string;
  expirationDate?: string;
  issueDate?: string;
  licenseNumber?: string;
}

interface Element {
  /** The letters in front of it. */
  id: string;
  field: Exclude<keyof ParsedBarCode, 'issuingCountry'>;
  /** How its text is read; undefined for one that makes no sense. */
  readAs?: (text: string, country: IssuingCountry) => string | undefined;
}

const elements: Element[] = [
  { id: 'DAC', field: 'firstName' },
  // All given names, in older layouts. It counts where a licence has both.
  { id: 'DCT', field: 'firstName' },
  { id: 'DCS', field: 'lastName' },
  { id: 'DAG', field: 'addressStreet' },
  { id: 'DAH', field: 'addressStreet2' },
  { id: 'DAK', field: 'addressZip', readAs: readPostalCode },
  { id: 'DAI', field: 'addressCity' },
  { id: 'DAJ', field: 'addressState' },
  { id: 'DBB', field: 'birthDate', readAs: readDate },
  { id: 'DBA', field: 'expirationDate', readAs: readDate },
  { id: 'DBD', field: 'issueDate', readAs: readDate },
  { id: 'DAQ', field: 'licenseNumber' },
];

/** Any text gives a record, whatever it holds; only without one there is nothing. */
export function parseBarcode({ data }: { data?: string }): ParsedBarCode | undefined {
  if (!data) return undefined;

  const isCanadian = ['CAN', 'CA'].includes(findElement(data, 'DCG') ?? '');
  const licence: ParsedBarCode = { issuingCountry: isCanadian ? 'CA' : 'US' };
  for (const { id, field, readAs = asItIs } of elements) {
    const text = findElement(data, id);
    const value = text === undefined ? undefined : readAs(text, licence.issuingCountry);
    if (value !== undefined) licence[field] = value;
  }
  return licence;
}

/** Whether it tells whose licence it is. */
export const isParsedBarCodeValid = (licence: ParsedBarCode | undefined): boolean =>
  !!licence?.issuingCountry && !!licence.lastName && !!licence.licenseNumber;

/**
 * Each element has a line of its own. Only the first one stands at the end of the header line, behind codes that can look
 * like its id, so the last place on that line counts.
 */
function findElement(data: string, id: string): string | undefined {
  return new RegExp(`(?:[\\r\\n]|ANSI.+)${id}(.+)`).exec(data)?.[1]?.trim();
}

const asItIs = (text: string): string => text;

function readDate(text: string, country: IssuingCountry): string | undefined {
  if (text.length !== 8) return undefined;
  const date = readClock(text, country === 'US' ? 'MMDDYYYY' : 'YYYYMMDD');
  return date.isValid() ? date.format('YYYY-MM-DD') : undefined;
}

/** American codes of nine digits lack their hyphen. Four zeros at the end stand for an unknown extension. */
function readPostalCode(text: string, country: IssuingCountry): string {
  if (country !== 'US' || text.length !== 9) return text;
  const [area, extension] = [text.slice(0, 5), text.slice(5)];
  return extension === '0000' ? area : `${area}-${extension}`;
}
