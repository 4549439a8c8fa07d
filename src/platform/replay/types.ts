export interface ReplaySubscription {
  name: string;
  uid: string;
}

/** A recorded session; all texts are empty when nothing is recorded. */
export interface ReplaySession {
  cookie: string;
  user: string;
  /** Where the company can watch the session. */
  url: string;
}
