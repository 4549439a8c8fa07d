/*
 * Draws the invitation for whoever is not signed in: a card with icon, texts and button, and a
 * picture below it. useJoinNowFooter tells whether a member is there and takes the press, while
 * the words come from the localization and the looks from the theme and the styles next door.
 */
import { Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, Icon, Text } from '@/design-system';
import { Colors, IconSize, images, useAppTheme } from '@/design-system/theme';
import { tx } from '@/localization';
import { JoinNowFooterTestIDs, joinNowStyles as styles } from './styles';
import { useJoinNowFooter } from './useJoinNowFooter';

/** Invites guests to join Kovara Plus. */
export function JoinNowFooter() {
  const { isUserLoggedIn, joinNowClicked } = useJoinNowFooter();
  const { component } = useAppTheme();
  // The inset is turned into a negative margin: 34 at the bottom gives -34, which lets the footer
  // reach 34 points further down, and 0 leaves it where it is.
  const { bottom } = useSafeAreaInsets();
  // Has to stay below the hooks. React needs the same hooks in each render, also in the one where
  // the user has just signed in.
  if (isUserLoggedIn) return null;

  return (
    // It reaches to the edge of the phone.
    <View style={[styles.sky, { marginBottom: -bottom }]} testID={JoinNowFooterTestIDs.container}>
      <View style={[component.page.card, styles.card]}>
        <Icon
          name="kPlus"
          size={IconSize.xLarge * 2}
          color={Colors.primaryWhite}
          testID={JoinNowFooterTestIDs.icon}
        />
        <View style={styles.texts}>
          <Text
            variant="headingLgBold"
            color={Colors.primaryWhite}
            textAlign="center"
            testID={JoinNowFooterTestIDs.title}
          >
            {tx('dashboard_loyalty_prompt_cell_title')}
          </Text>
          <Text
            variant="bodyLg"
            color={Colors.primaryWhite}
            textAlign="center"
            testID={JoinNowFooterTestIDs.body}
          >
            {tx('dashboard_loyalty_prompt_cell_details')}
          </Text>
        </View>
        <Button
          label={tx('dashboard_loyalty_prompt_cell_button_title')}
          onColor
          width="100%"
          onPress={joinNowClicked}
          testID={JoinNowFooterTestIDs.button}
        />
      </View>
      <Image source={images.joinNowUnauthBg} accessible={false} style={styles.picture} />
    </View>
  );
}
