/*
 * Shows the licence scanner over the screen: header with close and flash buttons, camera picture,
 * overlay and help prompt. Visibility is the wish of the page combined with the focus of the
 * screen, and the combined value drives the hook that starts and stops the camera. While the
 * scanner is hidden, the prompt about camera permission is rendered in its place. Results leave
 * through `onCallback`, and closing goes through `onClose`; the page holds the open state.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/design-system';
import { coverScreen } from '@/design-system/components/modal-aware-view';
import { OverScreen } from '@/design-system/components/screen/ScreenLayer';
import { ModalIds } from '@/foundation/constants';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { tx } from '@/localization';
import { CameraView } from '@/platform/camera-view';
import { asMessage } from '@/platform/taps';
import { hideModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { BarCodeScannerOverlay } from './BarCodeScannerOverlay';
import { EnableCameraPermissionModal } from './EnableCameraPermissionModal';
import { scannerStyles as styles, testIds } from './styles';
import { TroubleScanningModal } from './TroubleScanningModal';
import { useDriversLicenseScannerModal } from './useDriversLicenseScannerModal';

/**
 * Also what `useDriversLicenseScannerModal` takes and `useLicenceScanner` hands out, so a new
 * required field has to be supplied there as well.
 */
export interface DriversLicenseScannerModalProps {
  isVisible: boolean;
  /** People close the scanner. */
  onClose: () => void;
  /** Gets the first licence that the camera sees, once for each opening; nothing for a barcode without text. */
  onCallback: (licence: ParsedBarCode | undefined) => void;
}

/** Lies over its whole screen while it is visible. Mounted at all times, with the prompt for who refuses the camera. */
export function DriversLicenseScannerModal(props: DriversLicenseScannerModalProps) {
  // A link can lead away. Nobody expects the camera to go on below another page.
  const isScreenFocused = useIsFocused();
  // Losing focus counts as closed here but leaves the page's own state alone, so the scanner comes
  // back when the screen regains focus.
  const isVisible = props.isVisible && isScreenFocused;
  // `isVisible` has to follow the spread to replace the value in `props`; the other way round, the
  // camera would scan on without focus.
  const scanner = useDriversLicenseScannerModal({ ...props, isVisible });
  // Hides the scanner from screen readers while the help lies over it.
  const isHelpShown = useAppSelector(selectModalVisible) === ModalIds.troubleScanningDL;
  // What `coverScreen` returns becomes the cleanup of the effect, so it runs when the scanner
  // hides or unmounts.
  useEffect(() => (isVisible ? coverScreen() : undefined), [isVisible]);

  // Has to stay below the hooks, which must run in every render. A refusal keeps the scanner from
  // opening, so the prompt is needed just in this state.
  if (!isVisible) return <EnableCameraPermissionModal />;
  // Cancelling the help closes the whole scanner; continuing hides the help and leaves the scan
  // running.
  return (
    <>
      <OverScreen>
        <View
          ref={asMessage}
          aria-hidden={isHelpShown}
          style={[StyleSheet.absoluteFill, styles.layer]}
          testID={testIds.dlScanner}
        >
          <Header
            title={tx('dl_scanning_header')}
            leftIconProps={{
              name: 'x2',
              buttonAccessibilityLabel: tx('standard_close_button'),
              onPress: props.onClose,
            }}
            rightIconProps={{
              name: scanner.flashlight ? 'flash1' : 'flash',
              buttonAccessibilityLabel: 'Flash',
              buttonAccessibilityRole: 'switch',
              buttonAccessibilityState: { checked: scanner.flashlight },
              onPress: scanner.onFlashIconPress,
              testID: testIds.dlScannerFlashIcon,
            }}
            testID={testIds.dlScannerHeader}
          />
          <View style={styles.camera}>
            <CameraView style={StyleSheet.absoluteFill} testID={testIds.dlBarcodeScanner} />
            <BarCodeScannerOverlay />
          </View>
        </View>
      </OverScreen>
      <TroubleScanningModal
        onClose={props.onClose}
        onContinue={() => hideModal(ModalIds.troubleScanningDL)}
      />
    </>
  );
}
