import { RenderHTML, type RenderHTMLProps } from '@native-html/render';

import { isServerLink, openServerLink } from '@/foundation/server-links';
import { getSystemFonts } from '@/platform/app';

import { Colors, textStyles } from '../../theme';

/** The fonts of the phone are always known. */
type KWebViewProps = Omit<RenderHTMLProps, 'systemFonts'>;

type LinkPress = NonNullable<NonNullable<KWebViewProps['renderersProps']>['a']>['onPress'];

/**
 * Shows HTML of the server as native text. Nothing in it can run. Its links open outside the app unless the caller takes
 * them; either way only pages, mails and phone calls.
 */
export function KWebView({ baseStyle, renderersProps, ...props }: KWebViewProps) {
  const takeLink = renderersProps?.a?.onPress;
  const onPress: LinkPress = (event, address, ...target) => {
    if (takeLink && isServerLink(address)) takeLink(event, address, ...target);
    else void openServerLink(address);
  };

  return (
    <RenderHTML
      {...props}
      baseStyle={{ ...plainText, ...baseStyle }}
      renderersProps={{ ...renderersProps, a: { ...renderersProps?.a, onPress } }}
      systemFonts={systemFonts}
    />
  );
}

// The renderer reads all HTML anew when it gets another list.
const { fontFamily } = textStyles.body;
const systemFonts = [...getSystemFonts(), fontFamily];

const plainText = { fontFamily, color: Colors.primaryBlack };
