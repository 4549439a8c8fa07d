/** HTML that is safe to show, whatever the values in it hold. */
export function html(pieces: TemplateStringsArray, ...values: (string | Markup | Markup[])[]): Markup {
  // A template has one more piece than it has values, so the last piece is followed by an empty
  // string.
  const text = pieces.map((piece, index) => piece + show(values[index] ?? '')).join('');
  return new Markup(text);
}

/**
 * Tells finished HTML from plain text, which `show` would escape. Only the type is exported, so
 * other files obtain an instance through `html` and can't wrap a string of their own.
 */
class Markup {
  constructor(readonly text: string) {}
}
export type { Markup };

function show(value: string | Markup | Markup[]): string {
  if (value instanceof Markup) return value.text;
  // Items are joined without a separator, each by its own kind, and an empty list leaves no trace.
  if (Array.isArray(value)) return value.map(show).join('');
  // "<b>" becomes "&#60;b&#62;". Both quote signs are replaced as well, so a value can't end the
  // quoted attribute that it stands in.
  return value.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);
}

/** A whole document. */
export function page(title: string, body: Markup): string {
  // The title is a plain string and gets escaped, while the body must already be `Markup`. The
  // result is unwrapped to a string, ready to be sent.
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${styles}
        </style>
      </head>
      ${body}
    </html>`.text;
}

/**
 * Wrapped by hand because a plain string would be escaped, and browsers don't decode such signs
 * inside a style element. It is built while the module loads, so it has to stand below the class.
 */
const styles = new Markup(`
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1c2633; background: #fff; }
  main { max-width: 40rem; margin: 0 auto; padding: 1.5rem 1.25rem; }
  h1 { margin: 0 0 1rem; font-size: 1.4rem; line-height: 1.25; overflow-wrap: anywhere; }
  a { color: #0d6b3d; }
  ul { padding-left: 1.25rem; }
  li { margin: 0.5rem 0; }
  #header { padding: 1rem 1.25rem; font-weight: 700; color: #fff; background: #127f4a; }
  #content-container, .band, .breadcrumb, .cf { padding: 0.5rem 1.25rem; font-size: 0.85rem; background: #eef3f0; }
  .reserve-widget-band { padding: 1rem 1.25rem; background: #dcefe4; }
  .footer { padding: 1.25rem; font-size: 0.85rem; color: #fff; background: #1c2633; }
  label { display: block; margin-bottom: 1rem; font-size: 0.9rem; font-weight: 600; }
  input { display: block; width: 100%; height: 3rem; margin-top: 0.25rem; padding: 0 0.75rem; font: inherit;
    font-weight: 400; border: 1px solid #7b8794; border-radius: 6px; }
  button, .button { display: block; width: 100%; min-height: 3rem; margin: 0.5rem 0; padding: 0.6rem 1rem; font: inherit;
    font-weight: 600; text-align: center; text-decoration: none; cursor: pointer; color: #127f4a; background: #fff;
    border: 1px solid #127f4a; border-radius: 6px; }
  button.main { color: #fff; background: #127f4a; }
  fieldset { margin: 2rem 0 0; padding: 1rem 0 0; border: 0; border-top: 1px solid #d5dbe1; }
  legend { padding-right: 0.75rem; font-size: 0.85rem; color: #5a6672; }
  output { display: block; color: #b3261e; }
`);
