import { useEffect } from 'react';
import type { UseFormResetField } from 'react-hook-form';

import { startValues, type EnrollmentFormValues } from './enrollment-form';

/** A field that doesn't show holds nothing, or it would be sent for a country that does not ask for it. */
export function useEmptyWhenHidden(
  resetField: UseFormResetField<EnrollmentFormValues>,
  name: 'issuingAuthority' | 'issueDate' | 'expirationDate' | 'state' | 'zipCode',
  isShown: boolean,
): void {
  useEffect(() => {
    if (!isShown) resetField(name, { defaultValue: startValues()[name] });
  }, [resetField, name, isShown]);
}
