/*
 * Lists the entries from `activity` as swipeable rows, with a button below to clear them when
 * `activity` allows it. What a row says and does on a press comes from `quickStart`, apart from
 * its icon and title. Swiping, undoing and the end of the timer are passed straight to `activity`,
 * which keeps the queue of dismissals.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon, Text, TextButton } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import type { SearchActivityItem } from '@/hooks/search-activity';
import { tx } from '@/localization';
import { SwipeableItem } from '../SearchActivity/SwipeableItem';
import type { useSearchActivity } from '../SearchActivity/useSearchActivity';
import { quickStartStyles as styles } from './styles';
import type { QuickStartActions } from './useQuickStart';

interface QuickStartRecentsProps {
  quickStart: QuickStartActions;
  activity: ReturnType<typeof useSearchActivity>;
}

/** What a booking can begin from. Each row can be swiped away. */
export function QuickStartRecents({ quickStart, activity }: QuickStartRecentsProps) {
  // `texts` is everything that is left over. The rows use only its getters for the name, the
  // address and the dates.
  const { onPressRecentsCard, handleClearRecentActivity, ...texts } = quickStart;

  // Called as a plain function inside the loop and not mounted as a component, so it must not use
  // hooks.
  const row = (entry: SearchActivityItem) => {
    // Can be missing. The box around it has a fixed width, so the texts still line up with those
    // of the other rows.
    const icon = activity.getIcon(entry);
    // Decides the third line: a reservation shows its address, a search its dates, and a favourite
    // has none.
    const { searchActivityType: kind } = entry;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => void onPressRecentsCard(entry)}
        style={styles.row}
      >
        <View style={styles.icon}>
          {icon && <Icon name={icon} size={IconSize.large} color={Colors.primary1} />}
        </View>
        <View style={styles.texts}>
          <Text variant="bodyBold">{activity.getTitle(entry)}</Text>
          <Text variant="bodyLg">{texts.getLocationName(entry)}</Text>
          {kind === 'reservation' && <Text variant="bodySm">{texts.getAddress(entry)}</Text>}
          {kind === 'search' && (
            <Text variant="bodySm" color={Colors.secondary7}>
              {texts.getDates(entry)}
            </Text>
          )}
        </View>
        <Icon name="chevronRight" color={Colors.primary1} />
      </TouchableOpacity>
    );
  };

  // The position is part of each key, so a row that moves up is mounted anew and loses its swiped
  // state. When the first of three reservations goes, the key of branch 2 changes from `2 1
  // reservation` to `2 0 reservation`.
  return (
    <>
      {activity.recentsDashboardList.map((entry, position) => (
        <SwipeableItem
          // A branch can be there twice.
          key={`${entry.id} ${position} ${entry.searchActivityType}`}
          item={entry}
          onSwipeLeft={activity.addToDismissalQueue}
          onUndoSwipe={activity.removeFromDismissalQueue}
          onTimerFinished={activity.deleteLocation}
        >
          {row(entry)}
        </SwipeableItem>
      ))}
      {activity.renderClearRecents && (
        <TextButton
          title={tx('dashboard_quickstart_delete_title')}
          underlined
          textSize="medium"
          onPress={handleClearRecentActivity}
          style={styles.clear}
        />
      )}
    </>
  );
}
