import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { ModalIds } from '@/foundation/constants';
import { parseBarcode } from '@/foundation/licence-barcode';
import { useTimeout } from '@/hooks/useTimeout';
import { onScreenBackPress } from '@/navigation/back-key';
import {
  releaseCamera,
  setCameraLight,
  startScanning,
  stopScanning,
  type ScannedCode,
} from '@/platform/camera-view';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import type { DriversLicenseScannerModalProps } from './DriversLicenseScannerModal';

/** In milliseconds, before the scanner offers help. */
const troubleScanningTimer = 7000;

const acceptedTypes = ['org.iso.PDF417', 'PDF417'];

export function useDriversLicenseScannerModal({
  isVisible,
  onClose,
  onCallback,
}: DriversLicenseScannerModalProps) {
  const [flashlight, setFlashlight] = useState(false);

  const onFlashIconPress = async () => {
    await setCameraLight(!flashlight);
    setFlashlight(!flashlight);
  };

  useEffect(() => () => void setCameraLight(false).then(releaseCamera), []);

  /** Answers whether it was a licence. */
  const takeCode = useEffectEvent((code: ScannedCode | undefined): boolean => {
    if (!code || !acceptedTypes.includes(code.type)) return false;
    const licence = parseBarcode(code);
    // Boarding passes have the same kind of barcode. All that is read from one is the country that stands for none.
    if (licence && Object.keys(licence).length === 1) return false;
    onCallback(licence);
    return true;
  });
  const pressBack = useEffectEvent(() => {
    onClose();
    return true;
  });

  useEffect(() => {
    if (!isVisible) return undefined;
    let isTaken = false;
    // The camera goes on telling of a licence for as long as it sees it.
    void startScanning(([code]) => {
      if (!isTaken) isTaken = takeCode(code);
    });
    Keyboard.dismiss();
    const stopListening = onScreenBackPress(() => pressBack());
    return () => {
      stopListening();
      void stopScanning();
      hideModalIfShown(ModalIds.troubleScanningDL);
    };
  }, [isVisible]);

  useTimeout(() => showModal(ModalIds.troubleScanningDL), isVisible ? troubleScanningTimer : null);

  return { flashlight, onFlashIconPress };
}
