import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { IconButton, Text, TextButton } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { PressGuard } from './PressGuard';
import { swipeableCardTestId, swipeableItemStyles as styles, testIdClearIcon } from './styles';
import { useSwipeableItem } from './useSwipeableItem';
import type { SearchActivity } from './useSearchActivity';

export interface SwipeableItemProps<Item extends SearchActivity> {
  /** Every handler gets it. */
  item: Item;
  /** The row stands open: unless the user takes it back, the item is about to go. */
  onSwipeLeft: (item: Item) => void;
  /** The row is closed again, or gone. */
  onUndoSwipe: (item: Item) => void;
  /** The time to take it back is over, and the row has folded up. */
  onTimerFinished: (item: Item) => void;
  children: ReactNode;
}

/** A row that can be swiped away to the right, with some seconds to take that back. */
export function SwipeableItem<Item extends SearchActivity>({ children, ...props }: SwipeableItemProps<Item>) {
  const { swipe, isTouched, rowStyle, undo, deleteNow } = useSwipeableItem(props);
  const isFavorite = props.item.searchActivityType === 'favorite';

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.row} testID={swipeableCardTestId}>
        {isTouched && (
          <View style={styles.banner}>
            <Text variant="bodySmBold" color={Colors.primaryWhite} flexStyle={styles.message}>
              {tx(isFavorite ? 'delete_quickstart_favorite_title' : 'delete_quickstart_reservation_title')}
            </Text>
            <TextButton
              title={tx('standard_undo_button')}
              underlined
              onColor
              textSize="small"
              onPress={undo}
              style={styles.undo}
            />
            <IconButton
              name="x2"
              size={IconSize.large}
              color={Colors.primaryWhite}
              buttonAccessibilityLabel="{clear}"
              onPress={deleteNow}
              viewStyle={styles.clear}
              testID={testIdClearIcon}
            />
          </View>
        )}
        <Animated.View style={[styles.content, rowStyle]}>
          <PressGuard isDragged={isTouched}>{children}</PressGuard>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
