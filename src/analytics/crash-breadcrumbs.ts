import {
  logBreadcrumb,
  setCrashAttributes,
  setCrashCollection,
  setCrashUserId,
} from '@/platform/crash-reports';

/** Notes a page for the next crash report. */
export const crashlyticsLogState = (text: string): void => logBreadcrumb(`state: ${text}`);

/** Notes an action for the next crash report. */
export const crashlyticsLogAction = (text: string): void => logBreadcrumb(`action: ${text}`);

export const crashlyticsSetAttribute = (name: string, value: string): Promise<void> =>
  setCrashAttributes({ [name]: value });

export const crashlyticsSetAttributes = (attributes: Record<string, string>): Promise<void> =>
  setCrashAttributes(attributes);

export const crashlyticsSetUserId = (id: string): Promise<void> => setCrashUserId(id);

export const crashlyticsEnableCollection = (isOn: boolean): Promise<void> => setCrashCollection(isOn);
