/*
 * Lists the rules on cards as a title, an introduction, two or three bullets and a closing
 * sentence with a link to the full policy. The flag for debit cards adds the third bullet and
 * changes nothing else. The link calls back to the parent, which decides how the policy is shown,
 * so this block needs no knowledge of modals.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { BulletText } from '@/design-system/components/bullet-text';
import { TextLink } from '@/design-system/components/text-link';
import { Padding, Spacing } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';

/**
 * `debitBullet` exists only while debit cards are allowed, so a test can tell the two forms apart
 * by its absence.
 */
export const ImportantPaymentInformationTestIds = {
  title: 'ImportantPaymentInformationTitle',
  text: 'ImportantPaymentInformationText',
  bullets: 'ImportantPaymentInformationBullets',
  debitBullet: 'ImportantPaymentInformationDebitBullet',
  footer: 'ImportantPaymentInformationFooter',
} as const;

interface ImportantPaymentInformationProps {
  /** Adds what holds for debit cards. */
  isDebitCardAllowed: boolean;
  /** Shows the policy of payment. */
  onPaymentInfoPress: () => void;
  /**
   * Goes on the outer view. The inner parts have fixed ids, which would occur twice if two of
   * these blocks were on one screen.
   */
  testID?: string;
}

/** Which cards to bring to the branch. */
export function ImportantPaymentInformation({
  isDebitCardAllowed,
  onPaymentInfoPress,
  testID,
}: ImportantPaymentInformationProps) {
  // Built beforehand so that it can sit inside the translated sentence; the variable's name is
  // also its key there.
  const policy = <TextLink text={tx('check_in_payment_pay_info_cta')} onClick={onPaymentInfoPress} />;
  return (
    <View testID={testID} style={styles.block}>
      <Text variant="bodyBold" testID={ImportantPaymentInformationTestIds.title}>
        {tx('check_in_payment_pay_info_title')}
      </Text>
      <Text variant="bodyLg" testID={ImportantPaymentInformationTestIds.text}>
        {tx('check_in_payment_pay_info_text1')}
      </Text>
      <View style={styles.bullets} testID={ImportantPaymentInformationTestIds.bullets}>
        <BulletText>{tx('check_in_payment_pay_info_bullet1')}</BulletText>
        <BulletText>{tx('check_in_payment_pay_info_bullet2')}</BulletText>
        {isDebitCardAllowed && (
          <BulletText testID={ImportantPaymentInformationTestIds.debitBullet}>
            {tx('check_in_payment_pay_info_bullet3_debit')}
          </BulletText>
        )}
      </View>
      <Text testID={ImportantPaymentInformationTestIds.footer}>
        {txWithComponents('check_in_payment_pay_info_text2', null, { policy })}
      </Text>
    </View>
  );
}

/**
 * The padding sets the bullets in from the title and the texts around them.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.xxxSmall },
  bullets: { gap: Spacing.quark, paddingLeft: Padding.nano },
});
