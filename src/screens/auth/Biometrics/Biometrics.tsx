/*
 * Lays out the question about biometric sign-in: pictures, a title, a subtitle and two buttons.
 * OnlyWith stands in front and decides by the login status whether the question is rendered. Which
 * pictures and texts appear, and what the buttons do, comes from useBiometrics.
 */
import { Image, View } from 'react-native';

import { ButtonInRow, Screen, Separator, Text, TopSafeAreaView } from '@/design-system';
import { images } from '@/design-system/theme';
import { tx } from '@/localization';
import { OnlyWith } from '@/navigation';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { styles, testIds } from './styles';
import { useBiometrics } from './useBiometrics';

/** Asks once whether future sign-ins may use a finger or a face. */
export const Biometrics = () => (
  <OnlyWith needed={tovoLoginStatus}>
    <Question />
  </OnlyWith>
);

/**
 * A component of its own, so that its hooks, among them the back key handler, start only when
 * OnlyWith renders it.
 */
function Question() {
  const biometrics = useBiometrics();
  // With combo all three flags are set, and the separator stands between finger and face. Until
  // the phone has answered there are no pictures and the title is empty, as it also is for iris.
  // The check keeps an empty key away from tx, while subtitle and buttons are there from the
  // start.
  return (
    <Screen header={<TopSafeAreaView />} contentStyle={styles.content}>
      <View style={styles.images}>
        {biometrics.showFingerPrintImage && (
          <Image source={images.fingerprint} style={styles.image} testID={testIds.fingerprintImage} />
        )}
        {biometrics.showComboImage && <Separator style={styles.separator} />}
        {biometrics.showFaceImage && (
          <Image source={images.faceRecognition} style={styles.image} testID={testIds.faceImage} />
        )}
      </View>
      {biometrics.biometricsTitle !== '' && (
        <Text variant="headingLgBold" textAlign="center" accessibilityRole="header">
          {tx(biometrics.biometricsTitle)}
        </Text>
      )}
      <Text variant="bodyLg" textAlign="center">
        {tx(biometrics.biometricsSubtitle)}
      </Text>
      <View style={styles.buttons}>
        <ButtonInRow
          variant="secondary"
          label={tx('notification_prompt_deny')}
          onPress={biometrics.handleNotNowPress}
          testID={testIds.notNow}
        />
        <ButtonInRow
          label={tx('notification_prompt_accept')}
          onPress={biometrics.handleEnablePress}
          testID={testIds.enable}
        />
      </View>
    </Screen>
  );
}
