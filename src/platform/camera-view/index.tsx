import { CameraView as PhoneCameraView } from 'expo-camera';
import type { BarcodeScanningResult } from 'expo-camera';
import { useSyncExternalStore } from 'react';
import type { CameraViewProps, ScanListener } from './types';

export type { CameraViewProps, ScanListener, ScannedCode } from './types';

interface Camera {
  scanListener: ScanListener | null;
  isLightOn: boolean;
}

const idle: Camera = { scanListener: null, isLightOn: false };
let camera = idle;
const views = new Set<() => void>();

/** What the back camera sees. It reads codes between `startScanning` and `stopScanning`. */
export function CameraView(props: CameraViewProps) {
  const { scanListener, isLightOn } = useSyncExternalStore(subscribe, () => camera);
  const takeCode = ({ raw, data }: BarcodeScanningResult) =>
    scanListener?.([{ type: 'PDF417', data: raw ?? data }]);

  return (
    <PhoneCameraView
      {...props}
      enableTorch={isLightOn}
      barcodeScannerSettings={{ barcodeTypes: ['pdf417'] }}
      onBarcodeScanned={scanListener ? takeCode : undefined}
    />
  );
}

/** Hears of the barcodes in front of the camera. There is one listener: a new one takes the place of the last. */
export async function startScanning(listener: ScanListener): Promise<void> {
  change({ scanListener: listener });
}

export async function stopScanning(): Promise<void> {
  change({ scanListener: null });
}

export async function setCameraLight(isOn: boolean): Promise<void> {
  change({ isLightOn: isOn });
}

/** Ends everything, for a screen that goes away. */
export async function releaseCamera(): Promise<void> {
  change(idle);
}

function change(changes: Partial<Camera>): void {
  camera = { ...camera, ...changes };
  views.forEach(redraw => redraw());
}

function subscribe(redraw: () => void): () => void {
  views.add(redraw);
  return () => void views.delete(redraw);
}
