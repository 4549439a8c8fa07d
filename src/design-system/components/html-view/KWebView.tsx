import { RenderHTML, type RenderHTMLProps } from '@native-html/render';

import { openUrl } from '@/foundation/links';
import { getSystemFonts } from '@/platform/app';

import { Colors, textStyles } from '../../theme';

/** The fonts of the phone are always known. */
export type KWebViewProps = Omit<RenderHTMLProps, 'systemFonts'>;

/** Shows HTML of the server as native text. Nothing in it can run; its links open outside the app unless the caller takes them. */
export function KWebView({ baseStyle, renderersProps, ...props }: KWebViewProps) {
  return (
    <RenderHTML
      {...props}
      baseStyle={{ ...plainText, ...baseStyle }}
      renderersProps={{ ...renderersProps, a: { onPress: openLink, ...renderersProps?.a } }}
      systemFonts={systemFonts}
    />
  );
}

// The renderer reads all HTML anew when it gets another list.
const { fontFamily } = textStyles.body;
const systemFonts = [...getSystemFonts(), fontFamily];

const plainText = { fontFamily, color: Colors.primaryBlack };

const openLink = (_: unknown, address: string) => void openUrl(address);
