// Filled next.
/** Brand green behind the status bar. */
export function TopSafeAreaView() {
  return null;
}
