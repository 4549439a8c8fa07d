import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { captureScreen, releaseCapture } from 'react-native-view-shot';

/** From Android 11 on an app may add its own pictures without asking. */
const FREE_TO_ADD_SINCE = 30;

/** Saves what the screen shows as a picture in the user's photo library. Fails when it could not be saved. */
export async function saveScreenshot(): Promise<void> {
  if (Number(Platform.Version) < FREE_TO_ADD_SINCE) await requestPermissionsAsync(true);
  const file = await captureScreen({ format: 'png' });
  try {
    await Asset.create(file);
  } finally {
    releaseCapture(file);
  }
}
