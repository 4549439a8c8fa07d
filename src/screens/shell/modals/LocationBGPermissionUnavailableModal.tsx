// Filled next.
export function LocationBGPermissionUnavailableModal() {
  return null;
}
