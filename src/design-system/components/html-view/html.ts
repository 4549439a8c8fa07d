export const HtmlTag = { body: 'body', p: 'p' } as const;

type HtmlTagName = keyof typeof HtmlTag;

/** Puts HTML into an element with a style. */
export const addStyleForKWebView = (html: string, style: string, tag: HtmlTagName): string =>
  `<${tag} style="${style}">${html}</${tag}>`;
