import { kmLog, LogType } from './log';

/**
 * The names under which running calls can be cancelled. They are labels, but for `logout`: it is also how the store
 * knows the sign-out.
 */
export const CancelServicesKey = {
  logout: 'profile/logout',
  loginRememberMe: 'profile/login/rememberme',
  login: 'profile/login',
  session: 'session/current',
  endOfSession: 'session/invalidate',
  upcomingTrip: 'trips/upcoming',
  currentTrip: 'trips/current',
  retrieveTrips: 'trips/retrieve',
  pastTrip: 'trips/past',
  updateReservation: 'reservations/extrasUpdate',
  searchLocation: 'solr/searchLocation',
  checkInCommitExtras: 'checkIn/commitExtras',
  vehiclesAvailability: 'vehicles/availability',
  updateExtras: 'reservations/extras/update',
  searchByRentalAgreementNumber: 'rentalTicket/searchTrips',
} as const;

export type CancelServiceKey = (typeof CancelServicesKey)[keyof typeof CancelServicesKey];

type Cancel = (message?: string) => void;

const running = new Map<string, Cancel>();

/** Returns what takes the cancel function of a call that starts. It replaces that of an earlier call of the key. */
export const addService =
  (key: string) =>
  (cancel: Cancel): void => {
    running.set(key, cancel);
  };

/** Forgets a call. With its cancel function, only while the key is still its own. */
export function removeService(key: string, own?: Cancel): void {
  if (own === undefined || running.get(key) === own) running.delete(key);
}

export function cancelService(key: string): void {
  const cancel = running.get(key);
  if (!cancel) return;
  running.delete(key);
  stop(key, cancel);
}

/** Cancels everything but the sign-out, and forgets everything. */
export function cancelAllServices(): void {
  const calls = Array.from(running);
  running.clear();
  for (const [key, cancel] of calls) if (key !== CancelServicesKey.logout) stop(key, cancel);
}

export const getServiceKeys = (): string[] => Array.from(running.keys());
export const hasService = (key: string): boolean => running.has(key);
export const getServiceKey = (key: string): Cancel | undefined => running.get(key);

function stop(key: string, cancel: Cancel): void {
  cancel();
  kmLog(LogType.Service, `Cancel service ${key}`);
}
