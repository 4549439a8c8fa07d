/*
 * Draws a section's title as a band, marked as a header so that screen reader users can jump from
 * one section to the next.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { DrawerMenuSectionTestID, drawerSectionStyle } from './styles';

/** The title above some rows of the menu. */
export function DrawerMenuSection({ title }: { title: string }) {
  return (
    <View style={drawerSectionStyle.band} testID={DrawerMenuSectionTestID}>
      <Text variant="allCapsSmall" color={Colors.primaryWhite} accessibilityRole="header">
        {title}
      </Text>
    </View>
  );
}
