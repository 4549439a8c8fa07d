// Filled next.
/** Greets a member with name and points; asks a guest to sign in. */
export function WelcomeBanner() {
  return null;
}
