import { Colors, IconSize } from '../../theme';
import { IconButton } from '../icon-button';
import { TextInput, TextInputTestIds, type TextInputProps } from '../text-input';
import { usePasswordInput } from './usePasswordInput';

interface PasswordInputProps extends TextInputProps {
  /** The eye tells how the text is now, and not what a press makes of it. */
  eyeTellsState?: boolean;
}

export function PasswordInput({ eyeTellsState = false, ...props }: PasswordInputProps) {
  const { isPasswordVisible, togglePasswordVisibility } = usePasswordInput();
  return (
    <TextInput
      secureTextEntry={!isPasswordVisible}
      rightIcon={
        <IconButton
          name={isPasswordVisible === eyeTellsState ? 'password1' : 'password2'}
          accessibilityLabel={isPasswordVisible ? 'Hide Password' : 'Show Password'}
          size={IconSize.large}
          color={Colors.primary1}
          // With the button's hit slop a target of 48, in the icon's place.
          viewStyle={{ padding: 2, margin: -2 }}
          onPress={togglePasswordVisibility}
          testID={TextInputTestIds.PasswordInput_ToggleIcon}
        />
      }
      {...props}
    />
  );
}
