/*
 * Draws a row that folds open to three entries: change the booking, cancel it, or add it to the
 * calendar. What may be done and what a press does come from useModifyCancel; the only state held
 * here is whether the row is open. A press on the row flips that state, which turns the chevron
 * and mounts or removes the entries.
 */
import { useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { useRotateAnimation } from '@/hooks/useRotateAnimation';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { styles } from './styles';
import { useModifyCancel } from './useModifyCancel';

interface ModifyCancelButtonProps {
  handleAddToCalendar: () => void;
  testID?: string;
}

/** Opens to what can be done with the booking. */
export function ModifyCancelButton({ handleAddToCalendar, testID }: ModifyCancelButtonProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // The flags choose between two handlers further down, so a refused entry still answers a press:
  // with canModify false it runs onDisabledModifyPress.
  const manage = useModifyCancel();
  // Point 0 stands for 0deg and point 1 for 90deg, so the right-pointing chevron ends up pointing
  // down.
  const { rotateDeg } = useRotateAnimation({
    isRotateUp: isExpanded,
    outPutRangeDeg: ['0deg', '90deg'],
    rotationPoints: [0, 1],
  });
  // Closing the row is reported as a tap too, not just opening it.
  const toggle = withLayoutAnimation(() => {
    trackActionForAdobe({ action: AnalyticsAction.resConfirmModifyCancelTap });
    setIsExpanded(!isExpanded);
  });
  // Stays unchanged as the accessibility label. Only the drawn copy gets a zero-width space after
  // each slash, so that a line can break there.
  const title = tx('confirmation_manage_reservation_title');
  return (
    <View style={styles.manage}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityState={{ expanded: isExpanded }}
        onPress={toggle}
        style={styles.manageRow}
        testID={testID}
      >
        <Icon name="list" size={IconSize.medium} color={Colors.primary1} />
        <Text variant="bodyBold" flexStyle={styles.manageTitle}>
          {title.replaceAll('/', `/${MAY_BREAK}`)}
        </Text>
        <Animated.View style={{ transform: [{ rotate: rotateDeg }] }}>
          <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />
        </Animated.View>
      </TouchableOpacity>
      {isExpanded && (
        <>
          <Entry
            label={tx('reservation_confirmation_minimal_modify_title')}
            isAllowed={manage.canModify}
            onPress={manage.canModify ? manage.onModifyPress : manage.onDisabledModifyPress}
          />
          <Entry
            label={tx('reservation_confirmation_minimal_cancel_title')}
            isAllowed={manage.canCancel}
            onPress={manage.canCancel ? manage.onCancelPress : manage.onDisabledCancelPress}
          />
          <Entry label={tx('confirmation_header_calendar_button_title')} onPress={handleAddToCalendar} />
        </>
      )}
    </View>
  );
}

/** To a browser and a phone, "Modify/Cancel/Manage" is one word. */
const MAY_BREAK = '\u200B';

interface EntryProps {
  label: string;
  /** An entry that is not still tells why. */
  isAllowed?: boolean;
  /**
   * Called whether or not the entry is allowed, so the caller has to pass the handler that fits.
   */
  onPress: () => void;
}

/**
 * isAllowed changes the colour and nothing else; the touchable is not disabled. The default of
 * true suits the calendar entry, which has no condition.
 */
const Entry = ({ label, isAllowed = true, onPress }: EntryProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.manageRow, styles.entry]}
  >
    <Text variant="bodySmBold" color={isAllowed ? Colors.primary1 : Colors.secondary6}>
      {label}
    </Text>
  </TouchableOpacity>
);
