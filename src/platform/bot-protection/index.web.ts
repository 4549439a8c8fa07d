/*
 * Plays the token service, with failures that the simulated phone's settings switch on. Tokens
 * need a start that succeeded.
 */
import { readPhone, reportCall } from '../simulated-phone';

let isStarted = false;

export async function startBotProtection(siteKey: string, _timeoutMs?: number): Promise<void> {
  reportCall('botProtection', 'start', { key: siteKey });
  // A failed start also cancels an earlier good one: tokens are refused until another start
  // succeeds.
  isStarted = !readPhone('botProtection').startFails;
  if (!isStarted) throw new Error('The bot protection does not start.');
}

export async function getBotProtectionToken(action: string, _timeoutMs?: number): Promise<string> {
  reportCall('botProtection', 'execute', { action });
  if (!isStarted) throw new Error('The bot protection was not started.');
  if (readPhone('botProtection').tokenFails) throw new Error('The bot protection gives no token.');
  return 'sandbox-token';
}
