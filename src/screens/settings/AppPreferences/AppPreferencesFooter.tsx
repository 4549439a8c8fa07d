/*
 * Shows two centred lines with a link in each: joining, with the link first, and signing in, with
 * the link last. Where the links lead is up to the two callbacks, and `AppPreferences` renders the
 * footer only while nobody is signed in.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface AppPreferencesFooterProps {
  onJoinNowClicked: () => void;
  onSignInClicked: () => void;
}

/** Reminders are for members. */
export const AppPreferencesFooter = ({ onJoinNowClicked, onSignInClicked }: AppPreferencesFooterProps) => (
  <View style={styles.footer}>
    <Text textAlign="center">
      <TextLink text={tx('apppref_join_kovara_plus_link')} onClick={onJoinNowClicked} />{' '}
      {tx('apppref_join_kovara_plus_copy')}
    </Text>
    <Text textAlign="center">
      {tx('apppref_signin_copy')} <TextLink text={tx('apppref_signin_link')} onClick={onSignInClicked} />
    </Text>
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: Spacing.xSmall, padding: Padding.xSmall },
});
