import { useId } from 'react';
import { useController, type Control, type FieldValues, type Path } from 'react-hook-form';
import { View } from 'react-native';

import { Dropdown } from '@/design-system';
import { fieldStyles } from '@/design-system/forms/styles';
import { tx } from '@/localization';
import type { useDriverDetailsForm } from './useDriverDetailsForm';

interface AwaitedFieldProps<Form extends FieldValues> {
  control: Control<Form>;
  label: string;
  country: ReturnType<typeof useDriverDetailsForm>;
}

/**
 * Keeps the place of a field whose list still loads, so that nothing below it jumps. A press loads the states anew.
 * Until they are there the form can't be sent: it would lack the state.
 */
export function AwaitedField<Form extends FieldValues>({ control, label, country }: AwaitedFieldProps<Form>) {
  const { fieldState } = useController({
    control,
    // A name of its own: the rules of the field to come are others.
    name: useId() as Path<Form>,
    shouldUnregister: true,
    rules: { validate: () => !country.awaitsStates || tx('check_in_state_is_required_error_message') },
  });
  return (
    <View style={fieldStyles.container}>
      <Dropdown
        title={label}
        accessibilityLabel={label}
        label=""
        width="100%"
        useExternalContainer
        errorMessage={fieldState.error?.message}
        setOpen={country.awaitsStates ? () => void country.onIssueCountrySelected() : undefined}
      />
    </View>
  );
}
