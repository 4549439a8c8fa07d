import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { getCurrentSession, loginService, logout, type SignIn } from '@/services/calls/session';
import { defaultCatcher, isAccessDenied, isNetworkFailure } from '@/services/errors';

/**
 * Signs in, and tries a second time by itself when the network or an old session may have been in the way. Only the
 * second failure tells of a missing network. Tells whether it took two attempts.
 */
export async function logIn(credentials: SignIn): Promise<{ wasRetried: boolean }> {
  try {
    await loginService(credentials, false, { skipShowNetworkErrorModal: true });
    return { wasRetried: false };
  } catch (error) {
    if (!isNetworkFailure(error) && !isAccessDenied(error)) throw error;
  }

  await leaveOldSession();
  try {
    await loginService(credentials);
    return { wasRetried: true };
  } catch (error) {
    trackActionForAdobe({ action: AnalyticsAction.loginReattemptFailed });
    throw error;
  }
}

/** The server may still have somebody signed in. Never fails. */
async function leaveOldSession(): Promise<void> {
  const session = await getCurrentSession().catch(defaultCatcher('autoLogin_getCurrentSession'));
  // Without a network the answer has no member of a session.
  if (session && 'tovo' in session && session.tovo?.logged_in) {
    await logout(true).catch(defaultCatcher('useSignInForm_logout'));
  }
}
