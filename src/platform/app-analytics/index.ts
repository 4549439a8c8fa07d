/** App analytics. No service is plugged in: all events are dropped. */

export async function logEvent(_name: string, _params: Record<string, unknown>): Promise<void> {}

export async function setUserProperties(_properties: Record<string, string | null>): Promise<void> {}

/** Switches the service's own collecting on or off. */
export async function setAnalyticsCollection(_isOn: boolean): Promise<void> {}

/** The id of this installation; empty without a service. */
export async function getAppInstanceId(): Promise<string> {
  return '';
}
