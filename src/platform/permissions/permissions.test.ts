/*
 * Checks that background location is refused while the foreground position is coarse, and that a
 * request first asks to make it precise. Each row gives the accuracy before and after that
 * question, the two expected statuses, and how often it is asked.
 */
import * as Location from 'expo-location';
import { getPermission, requestPermission } from './index';

type Accuracy = 'coarse' | 'fine';

const granted = { status: Location.PermissionStatus.GRANTED, granted: true, canAskAgain: true } as const;
const respond = (accuracy: Accuracy) => ({ ...granted, expires: 'never' as const, android: { accuracy } });

test.each<[Accuracy, answer: Accuracy, before: string, after: string, questions: number]>([
  ['fine', 'fine', 'granted', 'granted', 0],
  ['coarse', 'fine', 'denied', 'granted', 1],
  ['coarse', 'coarse', 'denied', 'denied', 1],
])(
  'a position told as %s, and as %s when asked, permits the background: %s, then %s',
  async (accuracy, answer, before, after, questions) => {
    // The reset also clears the call count, which is checked per row.
    const ask = jest.mocked(Location.requestForegroundPermissionsAsync).mockReset();
    const get = jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(respond(accuracy));
    ask.mockImplementationOnce(async () => {
      // The code reads the accuracy again after asking, so the answer must change what `get`
      // returns.
      get.mockResolvedValue(respond(answer));
      return respond(answer);
    });
    expect((await getPermission('backgroundLocation')).status).toBe(before);
    expect((await requestPermission('backgroundLocation')).status).toBe(after);
    expect(ask).toHaveBeenCalledTimes(questions);
  },
);
