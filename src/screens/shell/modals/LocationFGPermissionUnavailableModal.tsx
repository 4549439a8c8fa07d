// Filled next.
export function LocationFGPermissionUnavailableModal() {
  return null;
}
