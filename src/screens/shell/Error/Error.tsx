/*
 * Draws what useError returns: a press runs onRetry, which navigates back on success and otherwise
 * changes the title shown here. The component shares its name with the built-in Error, so a module
 * that needs both must import it under another name.
 */
import { StyleSheet } from 'react-native';

import { Button, Screen, Text, TopSafeAreaView } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import { useError } from './useError';

export const ErrorTestID = 'Error';
export const ErrorButtonTestID = 'ErrorButton';

/** Offers to try again what failed. */
export function Error() {
  const { errorTitle, buttonLabel, onRetry } = useError();
  return (
    <Screen header={<TopSafeAreaView />} contentStyle={styles.content}>
      <Text variant="headingMdBold" textAlign="center" testID={ErrorTestID}>
        {errorTitle}
      </Text>
      <Button label={buttonLabel} onPress={onRetry} testID={ErrorButtonTestID} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: Spacing.xSmall, padding: Padding.small },
});
