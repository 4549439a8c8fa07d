/** What is told of a change whose answer was lost, once the server has said what became of it. */
export interface LateNews {
  kind: 'booked' | 'changed' | 'cancelled' | 'card' | 'joined';
  /** Of the booking, when it had a number before. */
  number?: string;
  /** Nobody can tell any more whether it was done. */
  isLost?: boolean;
  /** It was done by a member who is signed out by now. So there is nothing to show. */
  isSignedOut?: boolean;
}
