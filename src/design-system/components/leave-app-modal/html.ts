/** An HTML document of a style text and a fragment, both as they are. */
export const addStylesToHtml = (html: string, styles: string): string =>
  `<html><head><style>${styles}</style></head><body>${html}</body></html>`;

/** Protects free text that travels in route parameters. */
export const encodeString = (text: string): string =>
  text.replaceAll('(', '@@split@@').replaceAll('%', '@@percent@@');

export const decodeString = (text: string): string =>
  text.replaceAll('@@split@@', '(').replaceAll('@@percent@@', '%');
