// Filled next.
import type { RenderHTMLProps } from '@native-html/render';

/** The fonts of the phone are always known. */
export type KWebViewProps = Omit<RenderHTMLProps, 'systemFonts'>;

/** Shows HTML of the server as native text. */
export function KWebView(_props: KWebViewProps) {
  return null;
}
