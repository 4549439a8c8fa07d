import { getBotProtectionToken, startBotProtection } from '@/platform/bot-protection';
import { executeReCaptchaAction, initReCaptcha } from './bot-protection';

jest.mock('@/platform/bot-protection');

const start = jest.mocked(startBotProtection);

test('After a failed start, the next call that needs a token starts the service', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(getBotProtectionToken).mockImplementation(async action => `token for ${action}`);

  start.mockRejectedValue(new Error('offline'));
  expect(await initReCaptcha()).toBe(false);
  await expect(executeReCaptchaAction('SearchTrips')).rejects.toMatchObject({ code: 'RECAPTCHA_ERROR' });
  expect(log.mock.calls.map(([, , text]) => text)).toContain('reCaptcha init failed: offline');

  start.mockResolvedValue();
  expect(await executeReCaptchaAction('SearchTrips')).toBe('token for SearchTrips');
  expect(await executeReCaptchaAction('SendDeepLink')).toBe('token for SendDeepLink');
  expect(start).toHaveBeenCalledTimes(3);
});
