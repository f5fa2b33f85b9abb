export interface NetworkState {
  connected: boolean;
  /** The internet answers, as far as the phone knows. */
  reachable: boolean;
}
