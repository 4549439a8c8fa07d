/*
 * Draws a card with a picture, a title, three reasons and one button. It keeps no state and asks
 * the phone for nothing itself: the press goes to the parent through onContinueClicked, and what
 * follows, including taking the card away, is up to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';

import { BulletText, Button, Text } from '@/design-system';
import { Colors, images, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

export const NotificationPromptTestIDs = { container: 'NotificationPromptContainer' } as const;

interface NotificationPromptProps {
  /**
   * Called on each press of the button, which is not disabled afterwards. The card offers no other
   * way on.
   */
  onContinueClicked: () => void;
}

/** Says what notifications and the position are good for, before the phone asks for them. */
export function NotificationPrompt({ onContinueClicked }: NotificationPromptProps) {
  return (
    <View testID={NotificationPromptTestIDs.container} style={notificationPromptStyles.card}>
      <Image
        source={images.stayOnTopOfReservation}
        resizeMode="contain"
        style={notificationPromptStyles.image}
      />
      <Text variant="headingLgBold">{tx('notification_prompt_title')}</Text>
      <View style={notificationPromptStyles.reasons}>
        <BulletText>{tx('notification_prompt_bullet_point_one')}</BulletText>
        <BulletText>{tx('notification_prompt_bullet_point_two')}</BulletText>
        <BulletText>{tx('notification_prompt_bullet_point_three')}</BulletText>
      </View>
      <Button label={tx('info_modal_continue_button')} width="100%" onPress={onContinueClicked} />
    </View>
  );
}

/**
 * The gaps space the children, so these need no margins of their own. The image has a fixed box of
 * 180 by 122, in which "contain" fits the whole picture without cropping it.
 */
const notificationPromptStyles = StyleSheet.create({
  card: {
    gap: Spacing.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.small,
    borderTopWidth: Strokes.heavy,
    borderBottomWidth: Strokes.heavy,
    borderColor: Colors.secondary3,
  },
  image: { width: 180, height: 122, alignSelf: 'center' },
  reasons: { gap: Spacing.nano },
});
