// Filled next.
/** Invites guests to join Kovara Plus. */
export function JoinNowFooter() {
  return null;
}
