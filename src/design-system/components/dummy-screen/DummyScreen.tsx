/*
 * Draws a white screen from a name alone: the name stands in the header and again as a large
 * heading, and the header's left button calls `navigateBack`.
 */
import { StyleSheet, View } from 'react-native';

import { navigateBack } from '@/navigation';

import { Colors, Padding } from '../../theme';
import { Header } from '../header';
import { Text } from '../text';

interface DummyScreenProps {
  /**
   * Shown as it comes in both places, with no lookup of a translation.
   */
  screenName: string;
}

/** Stands in for a screen that isn't there yet. */
export function DummyScreen({ screenName }: DummyScreenProps) {
  return (
    <View style={styles.screen}>
      <Header
        title={screenName}
        leftIconProps={{ name: 'chevronLeft', buttonAccessibilityLabel: 'Back', onPress: navigateBack }}
      />
      <Text variant="headingLg" flexStyle={styles.name}>
        {screenName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.primaryWhite },
  name: { padding: Padding.xxSmall },
});
