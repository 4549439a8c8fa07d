/*
 * Puts the menu together: the see-through header, then a scrolling list with the banner, the home
 * row and the titled sections. useDrawerContent supplies the sections and the handlers, all of
 * which lead back to closeDrawer where the menu has to close. The name of the focused route
 * travels down to the header, which picks its right button by it, and to each row, which compares
 * it with its own page.
 */
import { ScrollView, View } from 'react-native';

import { MenuItem } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { TransparentHeader } from '../DrawerHeader/TransparentHeader';
import { weekendSpecialPage } from '../WeekendSpecial/weekend-special-page';
import { DrawerBanner } from './DrawerBanner';
import { DrawerMenuSection } from './DrawerMenuSection';
import type { DrawerMenuItem } from './drawer-sections';
import { drawerContentStyles as styles, DrawerContentTestID } from './styles';
import { useDrawerContent } from './useDrawerContent';
import { useMenuVisibility } from './useMenuVisibility';

interface DrawerContentProps {
  isOpen: boolean;
  closeDrawer: () => void;
  focusedRouteName: string;
}

/** The menu. */
export function DrawerContent({ isOpen, closeDrawer, focusedRouteName }: DrawerContentProps) {
  const menu = useDrawerContent(closeDrawer);
  const visibility = useMenuVisibility();
  // Built here because it belongs to no section and shows for every user. handleDrawerItemPress
  // only makes the handler at this point; nothing is tracked, closed or opened until the press.
  const home: DrawerMenuItem = {
    key: 'home',
    title: tx('menu_home'),
    leadingIconName: 'home',
    onPress: menu.handleDrawerItemPress({ pathname: RouteConstants.dashboard }),
    selected: RouteConstants.dashboard,
  };

  // The banner's handler gets true as its third argument, so the menu stays open behind the
  // weekend page. Sections are keyed by their translated titles, which must therefore differ from
  // one another in every language.
  return (
    <View style={[styles.panel, visibility]}>
      <TransparentHeader
        isOpen={isOpen}
        closeDrawer={menu.onPressCloseDrawer}
        paddingTop={menu.paddingTop}
        focusedRouteName={focusedRouteName}
        onPressSignOut={menu.onPressSignOut}
      />
      <ScrollView
        {...tapsOnList}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: menu.bottom }}
        testID={DrawerContentTestID}
      >
        {menu.weekendDeals && (
          <DrawerBanner
            onPress={menu.handleDrawerItemPress(weekendSpecialPage(menu.weekendDeals), false, true)}
          />
        )}
        <Row item={home} focusedRouteName={focusedRouteName} />
        {menu.drawerMenu.map(({ title, data }) => (
          <View key={title}>
            <DrawerMenuSection title={title} />
            {data.map(item => (
              <Row key={item.key} item={item} focusedRouteName={focusedRouteName} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function Row({ item, focusedRouteName }: { item: DrawerMenuItem; focusedRouteName: string }) {
  // Takes out the fields that are meant for this row and hands the rest to MenuItem, so a new
  // field on DrawerMenuItem reaches MenuItem unless it is named here. A row without a selected
  // page holds undefined, which equals no route name, so it never shows as selected.
  const { key: _, smallMenuItem, selected, ...row } = item;
  return (
    <MenuItem
      {...row}
      onColor
      itemSize={smallMenuItem ? 'small' : 'large'}
      containerStyle={[styles.row, selected === focusedRouteName && styles.selectedRow]}
    />
  );
}
