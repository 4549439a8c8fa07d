/** Crash reports. No service is plugged in: nothing is kept and nothing is sent. */

/** Adds a line to the trail that the next crash report brings along. */
export function logBreadcrumb(_text: string): void {}

export async function setCrashAttributes(_attributes: Record<string, string>): Promise<void> {}

export async function setCrashUserId(_id: string): Promise<void> {}

export async function setCrashCollection(_isOn: boolean): Promise<void> {}
