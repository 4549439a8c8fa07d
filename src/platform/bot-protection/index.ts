/**
 * Proof for the server that a person uses the app. No service is plugged in: the token proves nothing, and a server
 * that checks tokens refuses it.
 */

/** Fails when the service does not start. Without a time limit the service's own holds. */
export async function startBotProtection(_siteKey: string, _timeoutMs?: number): Promise<void> {}

/** A new token for one call of the server. */
export async function getBotProtectionToken(_action: string, _timeoutMs?: number): Promise<string> {
  return 'unprotected';
}
