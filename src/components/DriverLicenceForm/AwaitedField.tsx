import { View } from 'react-native';

import { Dropdown } from '@/design-system';
import { fieldStyles } from '@/design-system/forms/styles';
import type { useDriverDetailsForm } from './useDriverDetailsForm';

interface AwaitedFieldProps {
  label: string;
  country: ReturnType<typeof useDriverDetailsForm>;
}

/** Keeps the place of a field whose list still loads, so that nothing below it jumps. A press loads the states anew. */
export const AwaitedField = ({ label, country }: AwaitedFieldProps) => (
  <View style={fieldStyles.container}>
    <Dropdown
      title={label}
      accessibilityLabel={label}
      label=""
      width="100%"
      useExternalContainer
      setOpen={country.awaitsStates ? () => void country.onIssueCountrySelected() : undefined}
    />
  </View>
);
