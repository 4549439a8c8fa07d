/*
 * Checks that the capture covers the whole scroll content, goes to the photo library, and is
 * released whether or not saving works.
 */
import { Asset } from 'expo-media-library';
import type { ScrollView } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';

import { saveScreenshot } from '.';

const page = { current: {} as ScrollView };

it('saves the whole page, and leaves no copy behind when that fails', async () => {
  await saveScreenshot(page);
  expect(captureRef).toHaveBeenCalledWith(page, expect.objectContaining({ snapshotContentContainer: true }));
  const file = await jest.mocked(captureRef).mock.results[0]?.value;
  expect(Asset.create).toHaveBeenCalledWith(file);

  jest.mocked(Asset.create).mockRejectedValueOnce(new Error('The phone is full'));
  await expect(saveScreenshot(page)).rejects.toThrow('full');
  // One release for the saved picture and one for the failed one, which the `finally` block takes
  // care of.
  expect(jest.mocked(releaseCapture).mock.calls).toEqual([[file], [file]]);
});
