/*
 * Reports each analytics call to the simulated phone, which is the only thing done with events,
 * user properties and the collection switch here. The installation's id is read from the same
 * phone.
 */
import { readPhone, reportCall } from '../simulated-phone';

export async function logEvent(name: string, params: Record<string, unknown>): Promise<void> {
  reportCall('appAnalytics', 'event', { name, params });
}

export async function setUserProperties(properties: Record<string, string | null>): Promise<void> {
  reportCall('appAnalytics', 'userProperties', properties);
}

export async function setAnalyticsCollection(isOn: boolean): Promise<void> {
  reportCall('appAnalytics', 'collection', { on: isOn });
}

export async function getAppInstanceId(): Promise<string> {
  return readPhone('appAnalytics').instanceId;
}
