// Filled next.

/** Adds a script to the page, before its first one. */
export function createScriptTag(source: string): void;
export function createScriptTag() {
  return;
}

/** The id of this browser tab. It stays when the page loads again. */
export function generateBrowserTabId(): string {
  return '';
}
