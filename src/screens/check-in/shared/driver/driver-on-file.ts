import type { CheckInDriver } from '@/client-library/records';
import { formatDateStringToForm } from '@/foundation/dates';
import type { DriverForm } from './driver-form';
import type { DriverOnFile } from './driver-payloads';

/** What the forms of a known driver begin with. Hidden characters stand there as the server sent them. */
export function valuesOnFile(driver: DriverOnFile | undefined) {
  const { license_profile: license, address_profile: home, contact_profile: contact } = driver ?? {};
  const [addressOne = '', addressTwo = ''] = home?.street_addresses ?? [];
  return {
    expirationDate: formatDateStringToForm(license?.license_expiration_date ?? ''),
    issueDate: formatDateStringToForm(license?.license_issue_date ?? ''),
    addressOne,
    addressTwo,
    city: home?.city ?? '',
    zipCode: home?.postal ?? '',
    emailAddress: contact?.email ?? '',
    phoneNumber: mainPhone(contact?.phones),
  } satisfies Partial<DriverForm>;
}

function mainPhone(phones: NonNullable<CheckInDriver['contact_profile']>['phones'] = []): string {
  const phone = phones.find(({ priority }) => priority === 1) ?? phones[0];
  return phone?.phone_number ?? '';
}

/** Month first everywhere, as all read-only dates of a check-in. */
export function formatBirthDate(driver: DriverOnFile | undefined): string {
  const { mm, dd, yyyy } = formatDateStringToForm(driver?.license_profile?.date_of_birth ?? '');
  return [mm, dd, yyyy].join('-');
}
