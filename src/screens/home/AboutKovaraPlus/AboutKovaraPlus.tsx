/*
 * Renders a five-card carousel above a footer with the ways to sign in, to enroll and, on the last
 * card, to read more. The hook owns the index of the card in view: the carousel reports moves
 * through `setCurrentIndex`, and the new index flows back to the carousel and the footer. Texts
 * are looked up by key at render, and the small components below give the cards one look.
 */
import { Image, useWindowDimensions, View, type ImageRequireSource } from 'react-native';

import { Carousel } from '@/components/Carousel';
import { ButtonInRow, Icon, Screen, Text, TextButton, type IconName } from '@/design-system';
import { Colors, IconSize, images } from '@/design-system/theme';
import { tx } from '@/localization';
import { AboutKPlusTestIds, styles } from './styles';
import { useAboutKovaraPlus } from './useAboutKovaraPlus';

/** Index of the card that says how to go on. */
const LAST_CARD = 4;

/** Tells guests what Kovara Plus offers. */
export function AboutKovaraPlus() {
  // The index lives in the hook and not in the carousel, because the footer and the tracking
  // depend on it as well.
  const { currentIndex, setCurrentIndex, handleSignIn, handleLearnMore, handleEnrollment } =
    useAboutKovaraPlus();

  // Cards count from zero, so the fifth one has index 4, the value of `LAST_CARD`. Adding or
  // removing a card means changing that constant too, or the link appears on the wrong card. The
  // view around the link is rendered on every card and only its content is conditional, which
  // keeps the footer's height steady.
  return (
    <Screen
      scrolls={false}
      footer={
        <>
          <View style={styles.buttons}>
            <ButtonInRow label={tx('login_action_title')} onPress={handleSignIn} />
            <ButtonInRow label={tx('enroll_join_action')} variant="secondary" onPress={handleEnrollment} />
          </View>
          <View style={styles.link}>
            {currentIndex === LAST_CARD && (
              <TextButton
                title={tx('rewards_learn_more_about_kplus')}
                underlined
                multiline
                labelStyle={styles.linkLabel}
                onPress={handleLearnMore}
              />
            )}
          </View>
        </>
      }
    >
      <Carousel.Container currentIndex={currentIndex} onChangeIndex={setCurrentIndex}>
        <Carousel.Card>
          <Text variant="allCapsLg" color={Colors.primary1}>
            {tx('onboarding_welcome')}
          </Text>
          <Title>{tx('onboarding_scene1_title')}</Title>
          <Picture source={images.onboardingScene1} testID={AboutKPlusTestIds.image1} />
        </Carousel.Card>
        <Carousel.Card>
          <Title>{tx('onboarding_scene2_title')}</Title>
          <Picture source={images.onboardingScene2} testID={AboutKPlusTestIds.image2} />
        </Carousel.Card>
        <Carousel.Card>
          <Title>{tx('onboarding_scene3_title')}</Title>
          <Picture source={images.onboardingScene3} testID={AboutKPlusTestIds.image3} />
        </Carousel.Card>
        <Carousel.Card>
          <Title>{tx('onboarding_scene4_title')}</Title>
          <Picture source={images.onboardingScene4} testID={AboutKPlusTestIds.image4} />
        </Carousel.Card>
        <Carousel.Card>
          <Title>{tx('rewards_plus_benefits_title')}</Title>
          <View style={styles.benefits}>
            <Benefit icon="ribbon3">{tx('rewards_first_benefit_description')}</Benefit>
            <Benefit icon="calendar2">{tx('rewards_second_benefit_description')}</Benefit>
            <Benefit icon="priceTag">{tx('rewards_third_benefit_description')}</Benefit>
          </View>
          <Text variant="headingMd" textAlign="center">
            {tx('rewards_join_now_title')}
          </Text>
        </Carousel.Card>
      </Carousel.Container>
    </Screen>
  );
}

/**
 * The header role lets screen readers announce the title as a heading and jump to it.
 */
const Title = ({ children }: { children: string }) => (
  <Text variant="headingXl" textAlign="center" accessibilityRole="header">
    {children}
  </Text>
);

/**
 * Sized by the window and not by the file: in a window of 400 by 800 the box is 300 by 176.
 * `contain` fits the whole picture inside without distortion, and screen readers pass over it.
 */
function Picture({ source, testID }: { source: ImageRequireSource; testID: string }) {
  // The hook renders again when the window changes, for example on rotation, so the size follows.
  const { width, height } = useWindowDimensions();
  return (
    <Image
      source={source}
      resizeMode="contain"
      accessible={false}
      style={{ width: width * 0.75, height: height * 0.22 }}
      testID={testID}
    />
  );
}

/**
 * The text takes the width that the icon leaves, so long descriptions wrap beside the icon.
 */
const Benefit = ({ icon, children }: { icon: IconName; children: string }) => (
  <View style={styles.benefit}>
    <Icon name={icon} size={IconSize.large} color={Colors.primaryBlack} />
    <Text variant="bodySm" flexStyle={styles.benefitText}>
      {children}
    </Text>
  </View>
);
