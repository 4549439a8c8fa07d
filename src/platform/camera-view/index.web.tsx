/*
 * Plays the camera without a picture: scanned codes come as events of the simulated phone and go
 * to the one listener held in this module, whether or not a view is on the screen.
 */
import { StyleSheet, View } from 'react-native';
import { onPhoneEvent, reportCall } from '../simulated-phone';
import type { CameraViewProps, ScanListener } from './types';

export type { CameraViewProps, ScanListener, ScannedCode } from './types';

let scanListener: ScanListener | null = null;

/** A dark room: what the camera sees comes as an event of the simulated phone. */
export function CameraView({ style, testID }: CameraViewProps) {
  return <View style={[styles.room, style]} testID={testID} />;
}

export async function startScanning(listener: ScanListener): Promise<void> {
  reportCall('camera', 'start', {});
  scanListener = listener;
}

export async function stopScanning(): Promise<void> {
  reportCall('camera', 'stop', {});
  scanListener = null;
}

export async function setCameraLight(isOn: boolean): Promise<void> {
  reportCall('camera', 'light', { on: isOn });
}

/**
 * Drops the listener too, so a screen that goes away without `stopScanning` hears of no more
 * codes.
 */
export async function releaseCamera(): Promise<void> {
  reportCall('camera', 'release', {});
  scanListener = null;
}

// Registered once, at loading; codes that come while nobody scans are dropped.
onPhoneEvent('camera', 'scan', ({ codes }) => scanListener?.(codes));

const styles = StyleSheet.create({ room: { backgroundColor: '#22262b' } });
