/*
 * Shows the weekend offer's name and a call to action over a picture of the sky. It neither knows
 * the deal nor checks that there is one: the menu draws it only when it has weekend deals, and
 * passes the handler that leads to their page.
 */
import { ImageBackground, TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, images } from '@/design-system/theme';
import { tx } from '@/localization';
import { ContractSubTypeName } from '@/state/constants/booking';
import { drawerBannerStyles as styles, drawerBannerTestIDs as testIDs } from './styles';

/** The weekend special, above all rows of the menu. */
export function DrawerBanner({ onPress }: { onPress: () => void }) {
  // The whole picture is a single button. The row with the chevron has no handler of its own, so a
  // press there counts for the banner too.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} testID={testIDs.DrawerBannerTestID}>
      <ImageBackground
        source={images.sky}
        resizeMode="cover"
        style={styles.image}
        testID={testIDs.ImageBackgroundTestID}
      >
        <Text variant="allCapsLg" color={Colors.primaryWhite} testID={testIDs.DrawerContentTestID}>
          {ContractSubTypeName.WEEKEND_SPECIAL}
        </Text>
        <View style={styles.row} testID={testIDs.DrawerButtonTestID}>
          <Text variant="bodySmBold" color={Colors.primaryWhite}>
            {tx('menu_weekend_special_get_started', 'VIEW DETAILS')}
          </Text>
          <Icon name="chevronRight" size={12} color={Colors.primaryWhite} />
        </View>
      </ImageBackground>
    </TouchableOpacity>
  );
}
