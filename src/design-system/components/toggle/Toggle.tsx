import { Switch, type SwitchProps } from 'react-native';

import { Colors, Sizes } from '../../theme';

export const ToggleTestIds = { container: 'Toggle_container' } as const;

export interface ToggleProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** What screen readers say: the title of its row. */
  accessibilityLabel: string;
  /** Shows its value and takes no presses. */
  disabled?: boolean;
  /** "Toggle_container" when absent. */
  testID?: string;
}

/** The phone's own switch. It goes back by itself when `value` doesn't follow the press. */
export function Toggle({
  value,
  onValueChange,
  accessibilityLabel,
  disabled = false,
  testID = ToggleTestIds.container,
}: ToggleProps) {
  return (
    <Switch
      {...thumb}
      trackColor={trackColor}
      accessibilityLabel={accessibilityLabel}
      hitSlop={Sizes.medium}
      disabled={disabled}
      value={value}
      onValueChange={onValueChange}
      testID={testID}
    />
  );
}

const trackColor = { false: Colors.secondary5, true: Colors.primary1 };

/** The browser has a colour of its own for the thumb of a switch that is on. */
const thumb: SwitchProps & { activeThumbColor: string } = {
  thumbColor: Colors.primaryWhite,
  activeThumbColor: Colors.primaryWhite,
};
