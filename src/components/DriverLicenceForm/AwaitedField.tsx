import { useController, type Control, type FieldValues, type Path } from 'react-hook-form';
import { View } from 'react-native';

import { Dropdown } from '@/design-system';
import { fieldStyles } from '@/design-system/forms/styles';
import { tx } from '@/localization';
import type { useDriverDetailsForm } from './useDriverDetailsForm';

/** Names of its own: the rules of the field to come are others. */
export type AwaitedFieldName = 'awaitedState' | 'awaitedAuthority';

interface AwaitedFieldProps<Form extends FieldValues> {
  control: Control<Form>;
  /** What it is missing. */
  formName: AwaitedFieldName;
  label: string;
  country: ReturnType<typeof useDriverDetailsForm>;
}

/**
 * Keeps the place of a field whose list still loads, so that nothing below it jumps. A press loads the states anew.
 * Until they are there the form can't be sent: it would lack the state.
 */
export function AwaitedField<Form extends FieldValues>({
  control,
  formName,
  label,
  country,
}: AwaitedFieldProps<Form>) {
  const { fieldState } = useController({
    control,
    name: formName as string as Path<Form>,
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
