import { AuthWelcomeBanner } from './AuthWelcomeBanner';
import { UnAuthWelcomeBanner } from './UnAuthWelcomeBanner';
import { useWelcomeBanner } from './useWelcomeBanner';

/** Greets a member with name and points; asks a guest to sign in. */
export function WelcomeBanner() {
  const { isUserLoggedIn } = useWelcomeBanner();
  return isUserLoggedIn ? <AuthWelcomeBanner /> : <UnAuthWelcomeBanner />;
}
