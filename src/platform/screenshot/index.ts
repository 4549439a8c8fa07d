import { Asset, requestPermissionsAsync } from 'expo-media-library';
import type { RefObject } from 'react';
import { Platform, type ScrollView } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';

/** From Android 11 on an app may add its own pictures without asking. */
const FREE_TO_ADD_SINCE = 30;

/**
 * Saves all that a scroll view holds, also what is out of sight, as a picture in the user's photo library. Fails when it
 * could not be saved.
 */
export async function saveScreenshot(page: RefObject<ScrollView | null>): Promise<void> {
  if (Number(Platform.Version) < FREE_TO_ADD_SINCE) await requestPermissionsAsync(true);
  const file = await captureRef(page, { format: 'png', snapshotContentContainer: true });
  try {
    await Asset.create(file);
  } finally {
    releaseCapture(file);
  }
}
