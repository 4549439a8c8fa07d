/*
 * Draws the page that greets a new member: a framed picture, the membership number, what
 * membership brings, and a button to go on. The inner component is mounted under a guard on the
 * login status, and one hook gives it the number and the handlers. The two text buttons open
 * further pages, while the footer button ends enrolment and leads back to where it began.
 */
import { Image, View } from 'react-native';

import { BulletText, Button, Header, Icon, Screen, Text, TextButton } from '@/design-system';
import { Colors, IconSize, images } from '@/design-system/theme';
import { tx } from '@/localization';
import { OnlyWith } from '@/navigation';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { EnrollmentWelcomeTestIDs, styles } from './styles';
import { useEnrollmentWelcome } from './useEnrollmentWelcome';

/** Greets a new member of Kovara Plus. */
export const EnrollmentWelcome = () => (
  <OnlyWith needed={tovoLoginStatus}>
    <Welcome />
  </OnlyWith>
);

/**
 * Kept apart from the exported component so that its hook, which takes over the native back key,
 * runs only once the guard renders it. The number's line is left out while the number is '', so no
 * sentence appears with a gap in it. The frame comes after the picture and is laid over it.
 */
function Welcome() {
  const welcome = useEnrollmentWelcome();
  return (
    <Screen
      hasFields={false}
      header={<Header title={tx('enroll_window_title')} />}
      footer={
        <Button
          label={tx('enroll_confirmation_continue_action')}
          width="100%"
          onPress={welcome.handleLetsGetStarted}
          testID={EnrollmentWelcomeTestIDs.continue}
        />
      }
    >
      <View>
        <Image source={images.enrollmentWelcome} resizeMode="cover" style={styles.picture} />
        <View style={styles.frame}>
          <Icon name="plus4" size={IconSize.xxLarge} color={Colors.primaryWhite} />
        </View>
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Image source={images.kovaraPlusBlack} resizeMode="contain" style={styles.logo} />
          <Text variant="headingLg" accessibilityRole="header" textAlign="center">
            {tx('enroll_confirmation_title')}
          </Text>
        </View>
        {welcome.loyaltyNumber ? (
          <Text textAlign="center">
            {tx('enroll_confirmation_member_number', null, { number: welcome.loyaltyNumber }, true)}
          </Text>
        ) : null}
        <TextButton
          underlined
          title={tx('enrollment_confirmation_loyalty_card')}
          onPress={welcome.handleViewKPlusCard}
          testID={EnrollmentWelcomeTestIDs.card}
        />
        <Text>{tx('enroll_confirmation_intro_text')}</Text>
        <View style={styles.bullets}>
          <BulletText>{tx('enroll_confirmation_bullet_one')}</BulletText>
          <BulletText>{tx('enroll_confirmation_bullet_two')}</BulletText>
          <BulletText>{tx('enroll_confirmation_bullet_three')}</BulletText>
          <BulletText>{tx('enroll_confirmation_bullet_four')}</BulletText>
        </View>
        <Text textAlign="center">{tx('enroll_confirmation_learn_more')}</Text>
        <TextButton
          underlined
          title={tx('enroll_confirmation_view_kplus_benefits')}
          onPress={welcome.handleAboutKPlus}
          testID={EnrollmentWelcomeTestIDs.benefits}
        />
      </View>
    </Screen>
  );
}
