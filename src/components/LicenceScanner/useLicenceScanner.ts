import { useState } from 'react';

import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { kmLogError, LogType } from '@/foundation/log';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import type { DriversLicenseScannerModalProps } from './DriversLicenseScannerModal';
import { useCameraPermission } from './useCameraPermission';

interface LicenceScanner {
  /** Opens the scanner, once the camera may be used. */
  scan: () => Promise<void>;
  /** For the `DriversLicenseScannerModal` of the screen. */
  scannerModalControl: DriversLicenseScannerModalProps;
}

/** Reads driver's licences for a screen. The scanner has closed by the time that `onScanned` gets one. */
export function useLicenceScanner(onScanned: (licence: ParsedBarCode) => void): LicenceScanner {
  const [isVisible, setIsVisible] = useState(false);
  const { hasCameraPermission } = useCameraPermission();

  const scan = useOneAtATime(async () => {
    if (await hasCameraPermission()) setIsVisible(true);
  });
  const onClose = () => setIsVisible(false);
  const onCallback = (licence: ParsedBarCode | undefined) => {
    onClose();
    if (licence) onScanned(licence);
    else kmLogError(LogType.Camera, 'No data returned from DL scanner');
  };
  return { scan, scannerModalControl: { isVisible, onClose, onCallback } };
}
