/*
 * Stacks an icon, a bold title and a description in one centred column, with the icon in a fixed
 * size and colour. The texts must arrive translated, as they are shown unchanged.
 */
import { View } from 'react-native';

import { Icon, Text, type IconName } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { styles } from './styles';

interface PointsInfoStepProps {
  iconName: IconName;
  title: string;
  description: string;
}

/** What can be done with points. */
export const PointsInfoStep = ({ iconName, title, description }: PointsInfoStepProps) => (
  <View style={styles.step}>
    <Icon name={iconName} size={IconSize.xxLarge} color={Colors.primaryBlack} />
    <Text variant="bodyLgBold" textAlign="center">
      {title}
    </Text>
    <Text textAlign="center">{description}</Text>
  </View>
);
