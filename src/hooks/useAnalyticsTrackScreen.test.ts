/*
 * Moves a fake route from address to address and checks which reports `useAnalyticsTrackScreen`
 * sends for it. The router mock reads `mockRoute` at each render, so `go` changes that object,
 * clears the earlier calls and renders again.
 */
import { renderHook } from '@testing-library/react-native';

import { sendNewPageName } from '@/analytics/session-replay';
import { clearDynamicParameters, evaluateAllSurveysStatus } from '@/analytics/surveys';
import { trackScreenForAdobe } from '@/analytics/view-tracking';
import { setStorageBoolean } from '@/foundation/storage';
import { useAnalyticsTrackScreen } from './useAnalyticsTrackScreen';

jest.mock('@/analytics/session-replay');
jest.mock('@/analytics/surveys');
jest.mock('@/analytics/view-tracking');

const mockRoute = { address: '/onboarding', params: {} };
jest.mock('expo-router', () => ({
  usePathname: () => mockRoute.address,
  useGlobalSearchParams: () => mockRoute.params,
}));

test('reports each new route once the app has started, and pages once the user has onboarded', () => {
  const { rerender } = renderHook(useAnalyticsTrackScreen, { initialProps: false });
  const go = (address: string, params = {}) => {
    Object.assign(mockRoute, { address, params });
    jest.clearAllMocks();
    rerender(true);
    return {
      pages: jest.mocked(trackScreenForAdobe).mock.calls,
      replay: jest.mocked(sendNewPageName).mock.calls,
    };
  };
  // The first render had `isReady` false, which ends the effect before any report.
  expect(sendNewPageName).not.toHaveBeenCalled();

  expect(go('/onboarding')).toEqual({ pages: [], replay: [['onboarding']] });
  expect(clearDynamicParameters).toHaveBeenCalledWith(100);

  setStorageBoolean('hasOnboarded', true);
  // `screen` and `params` are dropped before tracking, so `id` alone is left.
  const params = { id: '1', screen: 'x', params: 'y' };
  expect(go('/locationFilters/calendar', params)).toEqual({
    pages: [['locationFilters/calendar', { id: '1' }]],
    replay: [['locationFilters/calendar']],
  });
  expect(evaluateAllSurveysStatus).toHaveBeenCalledTimes(1);
  // The address is the same, so the effect does not run again for the new `id`.
  expect(go('/locationFilters/calendar', { id: '2' })).toEqual({ pages: [], replay: [] });
  // '/' becomes an empty name, which goes to the replay but is not tracked as a page.
  expect(go('/')).toEqual({ pages: [], replay: [['']] });
});
