/*
 * Shows a title, a short text and one button in the footer, so that the booking can go on although
 * there is nothing to choose. It holds no state and doesn't navigate by itself: the tap goes to
 * handleContinue, which VehicleExtras fills with the same handler that its own continue button
 * uses.
 */
import { StyleSheet } from 'react-native';

import { Button, Screen, Text } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

export const ExtrasUnavailableTestIds = {
  container: 'extrasUnavailable',
  continueButton: 'extrasUnavailableContinue',
} as const;

/** Takes the place of the list when a class comes without extras. */
export const ExtrasUnavailable = ({ handleContinue }: { handleContinue: () => void }) => (
  <Screen
    hasFields={false}
    contentStyle={styles.content}
    footer={
      <Button
        label={tx('vehicle_extras_no_extras_continue_cta')}
        width="100%"
        onPress={handleContinue}
        testID={ExtrasUnavailableTestIds.continueButton}
      />
    }
    testID={ExtrasUnavailableTestIds.container}
  >
    <Text variant="headingLg" accessibilityRole="header">
      {tx('vehicle_extras_no_extras_screen_title')}
    </Text>
    <Text>{tx('vehicle_extras_no_extras_description')}</Text>
  </Screen>
);

const styles = StyleSheet.create({ content: { gap: Spacing.xxSmall, padding: Padding.xxSmall } });
