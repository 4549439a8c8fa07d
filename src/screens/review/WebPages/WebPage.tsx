import { StyleSheet } from 'react-native';

import { Button, Screen, Text } from '@/design-system';
import { WebView, type WebViewProps } from '@/design-system/components/web-view';
import { Padding } from '@/design-system/theme';

interface WebPageProps extends Pick<WebViewProps, 'uri' | 'html' | 'handleShouldStartLoad'> {
  /** Above the page. */
  heading?: string;
  /** The one button under the page. */
  button?: { label: string; onPress: () => void };
  testID?: string;
}

/** A page or a long text that belongs to a booking. Its title and the way back stand in the header of the stack. */
export const WebPage = ({ heading, button, testID, ...page }: WebPageProps) => (
  <Screen
    scrolls={false}
    hasFields={false}
    contentStyle={page.html !== undefined && styles.text}
    footer={button && <Button {...button} width="100%" />}
    testID={testID}
  >
    {Boolean(heading) && (
      <Text variant="headingLgBold" accessibilityRole="header" flexStyle={styles.heading}>
        {heading}
      </Text>
    )}
    <WebView {...page} />
  </Screen>
);

const styles = StyleSheet.create({
  // A text has a narrow margin of its own. Pages reach to the edges.
  text: { paddingHorizontal: Padding.xxxSmall },
  heading: { paddingTop: Padding.xxSmall, paddingHorizontal: Padding.quark },
});
