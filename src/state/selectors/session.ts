// The session's selectors in one place: the booking, and the member with the rental.
export * from './profile-session';
export * from './reservation-session';
export * from './reservation-view';
