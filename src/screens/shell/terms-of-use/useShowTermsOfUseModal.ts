// Filled next.
/** Asks for new terms of use to be acknowledged when the user goes to another screen. */
export function useShowTermsOfUseModal(): void {}
