/*
 * Draws a centred card with a heading, a short text and one button. It keeps no state and catches
 * nothing itself: the button just calls the onRetry it was given, so how to recover is up to the
 * caller.
 */
import { View } from 'react-native';

import { Button, Text } from '@/design-system';
import { tx } from '@/localization';
import { styles } from './styles';

/** Stands in for a screen that failed to draw. */
export function ErrorBoundaryMessage({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.boundary}>
      <View style={styles.boundaryCard}>
        <Text variant="headingMdBold" accessibilityRole="header">
          {tx('alert_service_error_title')}
        </Text>
        <Text>{tx('error_generic_title')}</Text>
        <Button width="100%" label={tx('alert_service_error_okay')} onPress={onRetry} />
      </View>
    </View>
  );
}
