import { StyleSheet, View } from 'react-native';

import { FirstLine, Text } from '../components/text';
import { Icon } from '../icons';
import { Colors, IconSize, Spacing } from '../theme';

export const PasswordRuleTestIds = {
  ShowNewPassword: 'ShowNewPassword',
  ShowConfirmPassword: 'ShowConfirmPassword',
  CTAButton: 'CTAButton',
  Bullet: 'Bullet',
  RuleIcon: 'RuleIcon',
} as const;

export const ChangePasswordTestIds = PasswordRuleTestIds;

/** Which password an eye button shows. */
export const ShowPasswordType = { NEW: 'new', CONFIRM: 'confirm' } as const;

interface PasswordRuleProps {
  title: string;
  ruleSatisfied: boolean;
  /** What is typed in the password field. */
  newPasswordString: string;
}

/** One line of the checklist under a new password. */
export function PasswordRule({ title, ruleSatisfied, newPasswordString }: PasswordRuleProps) {
  return (
    <View style={styles.row}>
      <FirstLine variant="bodySm" style={styles.mark}>
        {newPasswordString ? (
          <Icon
            name={ruleSatisfied ? 'check4' : 'caution2'}
            size={IconSize.small}
            color={ruleSatisfied ? Colors.primary1 : Colors.utilityError}
            testID={PasswordRuleTestIds.RuleIcon}
          />
        ) : (
          <Text variant="bodySm" textAlign="center" testID={PasswordRuleTestIds.Bullet}>
            •
          </Text>
        )}
      </FirstLine>
      <Text variant="bodySm" flexStyle={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: Spacing.nano, marginBottom: Spacing.nano },
  // The bullet has the room of the icon that takes its place, so that the title stays where it is.
  mark: { minWidth: IconSize.small },
  title: { flexShrink: 1 },
});
