/*
 * Reports each crash-reporting call to the simulated phone under "crashReports", with its
 * arguments as details; nothing is kept here.
 */
import { reportCall } from '../simulated-phone';

export function logBreadcrumb(text: string): void {
  reportCall('crashReports', 'log', { text });
}

export async function setCrashAttributes(attributes: Record<string, string>): Promise<void> {
  reportCall('crashReports', 'attributes', attributes);
}

export async function setCrashUserId(id: string): Promise<void> {
  reportCall('crashReports', 'userId', { id });
}

export async function setCrashCollection(isOn: boolean): Promise<void> {
  reportCall('crashReports', 'collection', { on: isOn });
}
