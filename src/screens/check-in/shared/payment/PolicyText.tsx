import { useWindowDimensions } from 'react-native';

import { KWebView } from '@/design-system/components/html-view';
import { Padding } from '@/design-system/theme';
import { HTMLRenderTagStyles } from '@/foundation/constants';

/** A policy of payment in a modal: HTML of the server. */
export function PolicyText({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return (
    <KWebView
      source={{ html }}
      contentWidth={width - 2 * Padding.large}
      tagsStyles={HTMLRenderTagStyles.checkinPaymentInfoModal}
    />
  );
}
