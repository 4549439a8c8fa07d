import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { RouteConstants, type WebViewOption } from '@/foundation/constants';
import { dismissToScreen, navigateBack, useLocalRouteParams } from '@/navigation';

interface PolicyPageProps {
  uri: string;
  option?: WebViewOption;
  testID: string;
}

/** A page about personal data. Its title and the way back come from the screen that opened it. */
export function PolicyPage({ uri, option, testID }: PolicyPageProps) {
  const { title = '', navigateRoute } = useLocalRouteParams<'privacyWebViewModal'>();
  // A link can bring any text along.
  const pathname = Object.values(RouteConstants).find(route => route === navigateRoute);
  return (
    <Screen
      scrolls={false}
      header={
        <BackHeader
          title={title}
          onPressBack={pathname ? () => dismissToScreen({ pathname }) : navigateBack}
        />
      }
      testID={testID}
    >
      <WebView uri={uri} option={option} />
    </Screen>
  );
}
