export interface NetworkState {
  isConnected: boolean;
  isInternetReachable: boolean;
  /** The kind of connection as the phone names it: "WIFI", "CELLULAR", "NONE", "UNKNOWN" and others. */
  type: string;
}
