import { View } from 'react-native';

import { Dropdown } from '@/design-system';
import { fieldStyles } from '@/design-system/forms/styles';
import type { useDriverDetailsForm } from './useDriverDetailsForm';

interface AwaitedStatesProps {
  label: string;
  country: ReturnType<typeof useDriverDetailsForm>;
}

/** Keeps the place of the field for a state while the list loads, so that nothing below it jumps. A press loads it anew. */
export function AwaitedStates({ label, country }: AwaitedStatesProps) {
  if (!country.awaitsStates) return null;
  return (
    <View style={fieldStyles.container}>
      <Dropdown
        title={label}
        accessibilityLabel={label}
        label=""
        width="100%"
        useExternalContainer
        setOpen={() => void country.onIssueCountrySelected()}
      />
    </View>
  );
}
