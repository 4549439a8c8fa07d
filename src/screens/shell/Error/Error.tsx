import { View } from 'react-native';

import { Button, Text } from '@/design-system';
import { Spacing, useAppTheme, ViewStyle } from '@/design-system/theme';
import { useError } from './useError';

export const ErrorTestID = 'Error';
export const ErrorButtonTestID = 'ErrorButton';

/** Offers to try again what failed. */
export function Error() {
  const { component } = useAppTheme();
  const { errorTitle, buttonLabel, onRetry } = useError();
  return (
    <View style={[component.page.container, ViewStyle.centered]}>
      <Text
        variant="headingMdBold"
        textAlign="center"
        flexStyle={{ marginBottom: Spacing.xSmall }}
        testID={ErrorTestID}
      >
        {errorTitle}
      </Text>
      <Button label={buttonLabel} onPress={onRetry} testID={ErrorButtonTestID} />
    </View>
  );
}
