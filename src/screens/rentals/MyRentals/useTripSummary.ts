/*
 * Looks up in the store whether a trip is checked in, and makes handlers that copy text and pass
 * failures to defaultCatcher.
 */
import { copyToClipboard } from '@/notifications';
import { defaultCatcher } from '@/services/errors';
import { selectCheckedInTrips } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

export function useTripSummary(id: string) {
  return {
    checkedIn: useAppSelector(selectCheckedInTrips).includes(id),
    onSubtitlePressAndroid: (text: string) => () =>
      copyToClipboard(text).catch(defaultCatcher('useTripSummary_copyToClipboard')),
  };
}
