import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTheme } from '../../theme';
import { Text, type TextProps } from '../text';
import { BulletTextIDs, bulletTextStyles } from './styles';

/** All other inputs go to the text beside the bullet. */
interface BulletTextProps extends Omit<TextProps, 'children'> {
  /** What a screen reader reads, once and without the bullet. */
  children?: string;
  /** Layout of the row. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function BulletText({ children, variant, containerStyle, flexStyle, ...text }: BulletTextProps) {
  const { component } = useAppTheme();
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={children}
      testID={BulletTextIDs.BulletText_Container}
      style={[component.container.rowStart, containerStyle]}
    >
      <Text variant={variant} flexStyle={bulletTextStyles.bullet} testID={BulletTextIDs.BulletText_Bullet}>
        •
      </Text>
      <Text variant={variant} flexStyle={[styles.content, flexStyle]} {...text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long text wraps within the row.
  content: { flexShrink: 1 },
});
