import type { NationalId } from '@/client-library/records';
import type { DateFormType } from '@/design-system/forms/validators';

/** The fields that the form around it declares: all empty at first. */
export interface NationalIdFields {
  nationalPassportCountryOfOrigin: string;
  nationalPassportIDType: string;
  nationalPassportIdNumber: string;
  nationalPassportExpirationDate: DateFormType;
}

export type IDType = NationalId['id_type'];
export const IDTypes = { PASSPORT: 'PASSPORT', ID_CARD: 'ID_CARD' } as const satisfies {
  [Type in IDType]: Type;
};

export const noNationalId: NationalIdFields = {
  nationalPassportCountryOfOrigin: '',
  nationalPassportIDType: '',
  nationalPassportIdNumber: '',
  nationalPassportExpirationDate: { mm: '', dd: '', yyyy: '' },
};
