/*
 * Renders two groups of rows, split by a titled band, with the app version below. `settingsMenu`
 * decides which rows there are and what a press does; this screen only draws them. The user's
 * region comes from the store, so the rows follow when it changes.
 */
import { View } from 'react-native';

import { MenuItem, Screen, Text, type IconName } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { getAppVersion } from '@/foundation/device';
import { tx } from '@/localization';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { settingsMenu } from './settings-menu';
import { styles, testIds } from './styles';

/** Leads to all that can be set, and to how the company treats personal data. */
export function AppSettings() {
  // The two lists differ in their titles: those of `menuItems` are ready to show, while those of
  // `moreInfomationItems` are keys that go through `tx` below. Titles also serve as React keys, so
  // they must differ within a list.
  const { menuItems, moreInfomationItems } = settingsMenu(useAppSelector(selectUserRegion));
  return (
    <Screen contentStyle={styles.content}>
      <View>
        {menuItems.map(item => (
          <Row key={item.title} {...item} />
        ))}
        <View style={styles.band}>
          <Text variant="allCapsLg" accessibilityRole="header">
            {tx('app_settings_more_information_section_header')}
          </Text>
        </View>
        {moreInfomationItems.map(({ title, ...item }) => (
          <Row key={title} {...item} title={tx(title)} />
        ))}
      </View>
      <Text
        variant="bodyLg"
        textAlign="center"
        flexStyle={styles.version}
        testID={testIds.appSettingsVersionText}
      >
        {`${tx('settings_about_row_version_title')} ${getAppVersion()}`}
      </Text>
    </Screen>
  );
}

interface RowProps {
  title: string;
  onPress: () => void;
  iconName: IconName;
  leftIcon?: IconName;
}

/**
 * `iconName` ends the row and `leftIcon` starts it; web page rows come without the latter.
 */
const Row = ({ title, onPress, iconName, leftIcon }: RowProps) => (
  <MenuItem
    title={title}
    onPress={onPress}
    leadingIconName={leftIcon}
    trailingIconName={iconName}
    textColor={Colors.primaryBlack}
    containerStyle={styles.row}
  />
);
