/*
 * Draws two full-width blocks for a guest, each with centred text above a button. Neither
 * navigates by itself: a press goes to the handler that the parent gives. Both build on one
 * section style, and the sign-in block adds a line on top.
 */
import { StyleSheet, View } from 'react-native';

import { Button, Text } from '@/design-system';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

interface SignInPromptProps {
  onSignInPress: () => void;
}

/** Asks a guest to sign in, so that all rentals show. */
export const SignInPrompt = ({ onSignInPress }: SignInPromptProps) => (
  <View style={[styles.section, styles.withBorder]}>
    <Text variant="headingLgBold" accessibilityRole="header" textAlign="center">
      {tx('rentals_unauth_title')}
    </Text>
    <Text textAlign="center">{tx('rentals_unauth_subtitle')}</Text>
    <Button label={tx('login_title')} width="100%" containerStyle={styles.button} onPress={onSignInPress} />
  </View>
);

interface UnAuthLookupSectionProps {
  onLookUpRentalClicked: () => void;
}

/** The way to a rental without an account. */
export const UnAuthLookupSection = ({ onLookUpRentalClicked }: UnAuthLookupSectionProps) => (
  <View style={styles.section}>
    <Text textAlign="center">{tx('rentals_unauth_lookup')}</Text>
    <Button
      variant="secondary"
      label={tx('standard_lookup_rental_button_text')}
      width="100%"
      containerStyle={styles.button}
      onPress={onLookUpRentalClicked}
    />
  </View>
);

/**
 * withBorder sets its colour for all sides, but only the top has a width, so just that line shows.
 * It touches nothing that section sets, so their order in the array doesn't matter.
 */
const styles = StyleSheet.create({
  section: {
    gap: Spacing.nano,
    width: '100%',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.small,
    backgroundColor: Colors.primaryWhite,
  },
  withBorder: { borderTopWidth: Strokes.hairline, borderColor: Colors.secondary5 },
  button: { marginTop: Spacing.nano },
});
