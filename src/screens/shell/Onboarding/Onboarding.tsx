/*
 * Lays out the welcome screen: a logo, a carousel of scenes, and a footer with the ways on. What
 * to show and what a press does come from `useOnboarding`. The carousel reports a new index to the
 * hook and gets it back as `currentIndex`, so the page is held in one place.
 */
import { useIsFocused } from 'expo-router';
import { Image, StatusBar, useWindowDimensions, View, type ImageRequireSource } from 'react-native';

import { Carousel } from '@/components/Carousel';
import { ButtonInRow, Screen, Text, TextButton, TopSafeAreaView } from '@/design-system';
import { Colors, images } from '@/design-system/theme';
import { titleCase } from '@/foundation/texts';
import { tx } from '@/localization';
import { TermsOfUseLine } from '../terms-of-use/TermsOfUseLine';
import { styles } from './styles';
import { useOnboarding } from './useOnboarding';

/** The first screen of a new installation. */
export function Onboarding() {
  const onboarding = useOnboarding();

  // The dark status bar is mounted only while this screen has the focus. React Native merges the
  // props of all mounted status bars, so one that stayed mounted beneath the next screen could
  // keep the dark text there.
  return (
    <Screen
      hasFields={false}
      header={<TopSafeAreaView color={Colors.primaryWhite} />}
      footer={
        <>
          <View style={styles.buttons}>
            <ButtonInRow label={titleCase(tx('login_action_title'))} onPress={onboarding.onPressSignIn} />
            <ButtonInRow
              label={titleCase(tx('enroll_join_action'))}
              variant="secondary"
              onPress={onboarding.onPressJoin}
            />
          </View>
          <TextButton
            title={titleCase(tx('welcome_screen_action_continue'))}
            underlined
            onPress={onboarding.onContinueAsGuess}
          />
          {onboarding.showTerms && (
            <TermsOfUseLine variant="bodySm" textAlign="center" onLinkPress={onboarding.onTermsPress} />
          )}
        </>
      }
    >
      {/* Every other screen begins with a green header. */}
      {useIsFocused() && <StatusBar barStyle="dark-content" />}
      <Image
        source={images.kovaraPlusBlack}
        style={styles.logo}
        resizeMode="contain"
        accessibilityLabel="Kovara Plus"
      />
      <Carousel.Container currentIndex={onboarding.currentIndex} onChangeIndex={onboarding.setCurrentIndex}>
        {onboarding.data.map(scene => (
          <Scene key={scene.description} {...scene} />
        ))}
      </Carousel.Container>
    </Screen>
  );
}

/**
 * One entry of the hook's `data`. The description is the React key of its scene too, so no two
 * scenes may share a text.
 */
interface SceneProps {
  /**
   * Puts the welcome line above the description; the hook sets it for the first scene alone.
   */
  welcomeBanner: boolean;
  description: string;
  image: ImageRequireSource;
}

/**
 * The description is announced as a header and speaks for the scene, while the picture is no
 * accessibility element of its own.
 */
function Scene({ welcomeBanner, description, image }: SceneProps) {
  // Makes a scene as wide as the window, and draws it again when that width changes, as on
  // rotation.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.scene, { width }]}>
      {welcomeBanner && (
        <Text variant="allCapsLg" color={Colors.midGreen}>
          {tx('onboarding_welcome')}
        </Text>
      )}
      <Text variant="headingLgBold" textAlign="center" accessibilityRole="header">
        {description}
      </Text>
      <Image source={image} style={styles.picture} resizeMode="contain" accessible={false} />
    </View>
  );
}
