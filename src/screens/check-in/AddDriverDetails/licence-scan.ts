import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { formatDateStringToForm } from '@/foundation/dates';
import type { DriverForm } from '../shared/driver/driver-form';

/** What a form takes from a licence. Its number and address are those of the licence as a whole, also when parts lack. */
export const fromLicence = (licence: Partial<Record<keyof ParsedBarCode, string>>): Partial<DriverForm> => ({
  driverLicenseNumber: licence.licenseNumber ?? '',
  addressOne: licence.addressStreet ?? '',
  addressTwo: licence.addressStreet2 ?? '',
  city: licence.addressCity ?? '',
  zipCode: licence.addressZip ?? '',
  ...(licence.expirationDate && { expirationDate: formatDateStringToForm(licence.expirationDate) }),
  ...(licence.issueDate && { issueDate: formatDateStringToForm(licence.issueDate) }),
  ...(licence.birthDate && { dateOfBirth: formatDateStringToForm(licence.birthDate) }),
});
