// Filled next.
/** Opens the map around the user. */
export function useMyCurrentLocation(_isOneWay = false) {
  return { checkFGLocationPermissionAndGoToMap: async (): Promise<void> => {} };
}
