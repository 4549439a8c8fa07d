import type { Control, FieldPath } from 'react-hook-form';

import { FormFieldInput, type FormFieldInputProps } from '@/design-system/forms';
import { tx } from '@/localization';
import type { LogisticsForm, LogisticsSide } from './logistics-form';

export interface StopFieldsProps {
  control: Control<LogisticsForm>;
  /** The side that the fields belong to. */
  prefix: LogisticsSide;
  onSubmitEditingHandler: (formName: FieldPath<LogisticsForm>) => () => void;
}

type StopFieldName =
  | `address.street_addresses.${0 | 1}`
  | 'address.city'
  | 'address.postal'
  | 'phone.phone_number'
  | 'comments';

interface StopFieldProps
  extends StopFieldsProps,
    Omit<FormFieldInputProps<LogisticsForm>, 'control' | 'formName' | 'validate'> {
  name: StopFieldName;
}

/** The form knows which fields are required. */
export const StopField = ({ control, prefix, name, onSubmitEditingHandler, ...settings }: StopFieldProps) => (
  <FormFieldInput
    control={control}
    formName={`${prefix}.${name}`}
    returnKeyType="next"
    onSubmitEditing={onSubmitEditingHandler(`${prefix}.${name}`)}
    {...settings}
  />
);

export const StopPhone = (side: StopFieldsProps) => (
  <StopField
    {...side}
    name="phone.phone_number"
    usePhone
    label={tx('delivery_collection_phone_field_title')}
  />
);
