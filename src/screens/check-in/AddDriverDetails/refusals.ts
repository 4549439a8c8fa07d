/*
 * Translates a server failure into the form fields to mark and the text to show beside them. Two
 * codes name their field by themselves; the character code needs the field name taken from the
 * technical message. An undefined result means that the failure can't be pinned to a field.
 */
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { TextKey } from '@/localization';
import { extractFieldFromTechMessage, type ApiError } from '@/services/errors';
import type { DriverFieldName, DriverForm } from '../shared/driver/driver-form';

/** What has to be typed again, and the line that says so. */
interface RefusedFields {
  names: DriverFieldName[];
  message: TextKey;
}

const refused = (name: DriverFieldName, message: TextKey): RefusedFields => ({ names: [name], message });

export function findRefusedFields(
  { code, tech_message: techMessage = '' }: ApiError,
  { addressOne, addressTwo }: DriverForm,
): RefusedFields | undefined {
  if (code === TOVOErrorCode.POSTALCODE_INVALID) return refused('zipCode', 'invalid_zipcode_inline_error');
  if (code === TOVOErrorCode.PHONE_INVALID) return refused('phoneNumber', 'invalid_phone_inline_error');
  if (code !== TOVOErrorCode.CHARACTER_FORMAT) return undefined;

  // The server's field names differ from the form's: "licenseNumber" becomes driverLicenseNumber
  // and "postal" becomes zipCode.
  switch (extractFieldFromTechMessage(techMessage)) {
    case 'licenseNumber':
      return refused('driverLicenseNumber', 'invalid_driverlicense_inline_error');
    case 'city':
      return refused('city', 'invalid_city_inline_error');
    case 'postal':
      return refused('zipCode', 'invalid_zipcode_inline_error');
    case 'streetAddresses': {
      // The server doesn't say which line.
      const names: DriverFieldName[] = [];
      // With "#1" and a blank second line, only addressOne is marked; with both filled in, both
      // are.
      if (addressOne.trim()) names.push('addressOne');
      if (addressTwo.trim()) names.push('addressTwo');
      return { names, message: 'invalid_streetaddress_inline_error' };
    }
    default:
      return undefined;
  }
}
