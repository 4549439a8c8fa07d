// A page has no start picture.
export function holdSplash(_fadeMs: number): void {}

export function hideSplash(): void {}
