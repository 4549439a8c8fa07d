import { useNavigation, useRoute } from 'expo-router';
import { View } from 'react-native';

import { screenInfo } from '@/components/ReservationHeader/screen-info';
import { Button, Header, Icon, Screen, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { canGoBack, dismissToDashboard, navigateBack } from '@/navigation';
import { styles } from './styles';

/** Stands at a route whose screen is still to be built: its title, and a way back. */
export function StubScreen() {
  const { name } = useRoute();
  const title = toTitle(name);
  const { type, routeNames } = useNavigation().getState() ?? {};
  const isBooking = routeNames?.includes(RouteConstants.ldtScreen);
  const hasHeader = type === 'drawer' || (isBooking && !screenInfo[name]?.hideHeader);
  const leave = () => (canGoBack() ? navigateBack() : dismissToDashboard());

  return (
    <Screen
      header={
        !hasHeader && (
          <Header
            title={title}
            leftIconProps={{ name: 'back', buttonAccessibilityLabel: 'Back', onPress: leave }}
          />
        )
      }
      contentStyle={styles.content}
      footer={<Button label="Go back" width="100%" onPress={leave} />}
    >
      <View style={styles.circle}>
        <Icon name="clock" size={IconSize.xxLarge} color={Colors.primary1} />
      </View>
      <Text variant="headingLgBold" textAlign="center">
        {title}
      </Text>
      <Text textAlign="center" color={Colors.secondary8}>
        This page is not ready yet.
      </Text>
    </Screen>
  );
}

/** "lookUpRental" reads "Look up rental". */
function toTitle(route: string): string {
  const words = route.replaceAll(/(?<=[a-z0-9])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])/g, ' ').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
