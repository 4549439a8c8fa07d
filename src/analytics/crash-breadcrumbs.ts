// Filled next.
/** Notes a page for the next crash report. */
export function crashlyticsLogState(_text: string): void {}

/** Notes an action for the next crash report. */
export function crashlyticsLogAction(_text: string): void {}

export async function crashlyticsSetAttribute(_name: string, _value: string): Promise<void> {}

export async function crashlyticsSetAttributes(_attributes: Record<string, string>): Promise<void> {}

export async function crashlyticsSetUserId(_id: string): Promise<void> {}

export async function crashlyticsEnableCollection(_isOn: boolean): Promise<void> {}
