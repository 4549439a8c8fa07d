/** On the phone the fonts are part of the app: see app.json. */
export function loadFonts(): void {}
