/*
 * Binds single inputs to the form of both sides. StopField joins prefix and name into the full
 * path, and StopPhone builds on it, adding a country that is kept in the form as a value of its
 * own.
 */
import { useController, type Control, type FieldPath } from 'react-hook-form';

import { FormFieldInput, type FormFieldInputProps } from '@/design-system/forms';
import { useCountryOfPhone } from '@/hooks/useCountryOfPhone';
import { tx } from '@/localization';
import type { LogisticsForm, LogisticsSide } from './logistics-form';

export interface StopFieldsProps {
  control: Control<LogisticsForm>;
  /** The side that the fields belong to. */
  prefix: LogisticsSide;
  onSubmitEditingHandler: (formName: FieldPath<LogisticsForm>) => () => void;
}

/**
 * Paths within one side. With the prefix 'collection', 'address.city' becomes
 * collection.address.city.
 */
type StopFieldName =
  | `address.street_addresses.${0 | 1}`
  | 'address.city'
  | 'address.postal'
  | 'phone.phone_number'
  | 'comments';

/**
 * Callers can't pass a validate, because the form's resolver does the checking. Other settings are
 * spread last and so override the defaults, as the comments field does for its return key.
 */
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

/** Who is called there can have a number of another country than the driver. */
export function StopPhone(side: StopFieldsProps) {
  // The country code has no input of its own, so it is read and changed through a controller.
  // Picking a country writes to the form, and the field shows the new code.
  const { field } = useController({ control: side.control, name: `${side.prefix}.phone.country_code` });
  const onStartCountrySelection = useCountryOfPhone({ country_code: field.value }, field.onChange);
  return (
    <StopField
      {...side}
      name="phone.phone_number"
      usePhone
      phoneCountry={{ countryCode: field.value, onStartCountrySelection }}
      label={tx('delivery_collection_phone_field_title')}
    />
  );
}
