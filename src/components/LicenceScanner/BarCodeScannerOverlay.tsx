/*
 * Draws the mask over the camera picture from plain views: a dimmed band above, a middle row with
 * a strip at either side, and a dimmed band below. The hint sits on a dimmed part of the middle
 * column, and the window under it is left without a background, so the picture shows through.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';
import { overlayAnimations, overlayStyles as styles, overlayTestIds } from './styles';

/** Dims what the camera sees around a window for the barcode, through which a line sweeps. */
export function BarCodeScannerOverlay() {
  // A finished element, which goes into the translated sentence by the name `barcode`, so each
  // language can put the bold word where it belongs.
  const barcode = (
    <Text variant="bodyBold" color={Colors.primaryWhite}>
      {tx('dl_scanning_info_barcode')}
    </Text>
  );
  // `pointerEvents` lets touches through to what lies below.
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <View style={[styles.band, styles.dimmed]} testID={overlayTestIds.overlayTopSection} />
      <View style={styles.row}>
        <View style={[styles.strip, styles.dimmed]} />
        <View style={styles.centre}>
          <View style={[styles.info, styles.dimmed]} testID={overlayTestIds.overlayTextSection}>
            <Text color={Colors.primaryWhite} textAlign="center">
              {txWithComponents('dl_scanning_info', null, { barcode })}
            </Text>
          </View>
          <View style={styles.window} testID={overlayTestIds.overlayScannerSection}>
            {corners.map((corner, index) => (
              <View key={index} style={[styles.corner, corner]} />
            ))}
            <Animated.View style={[styles.sweep, overlayAnimations.sweeping]}>
              <View style={styles.line} />
            </Animated.View>
          </View>
        </View>
        <View style={[styles.strip, styles.dimmed]} />
      </View>
      <View style={[styles.band, styles.dimmed]} testID={overlayTestIds.overlayBottomSection} />
    </View>
  );
}

/**
 * Read when the overlay renders, by which time the module has run to its end. The list is fixed,
 * so its index can serve as key.
 */
const corners = [styles.topLeft, styles.topRight, styles.bottomLeft, styles.bottomRight];
