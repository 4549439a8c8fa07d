import { View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ProfileInfoCellTestIds, styles } from './styles';

interface ProfileInfoCellProps {
  title: string;
  subText1?: string;
  /** A second line. */
  subText2?: string;
  /** A chevron, for rows that lead somewhere. */
  showIcon?: boolean;
  /** Colours the first line. */
  hasError?: boolean;
}

/** A caption with its value below it. Screen readers say them together. */
export const ProfileInfoCell = ({ title, subText1, subText2, showIcon, hasError }: ProfileInfoCellProps) => (
  <View accessible={!showIcon} style={styles.cell} testID={ProfileInfoCellTestIds.cell}>
    <View style={styles.texts}>
      <Text variant="allCaps" color={Colors.secondary7}>
        {title}
      </Text>
      <Text
        variant="bodyLg"
        color={hasError ? Colors.utilityError : Colors.primaryBlack}
        testID={ProfileInfoCellTestIds.subText1}
      >
        {subText1}
      </Text>
      {!!subText2 && (
        <Text variant="bodyLg" testID={ProfileInfoCellTestIds.subText2}>
          {subText2}
        </Text>
      )}
    </View>
    {showIcon && <Icon name="chevronRight" size={IconSize.large} color={Colors.primary1} />}
  </View>
);
