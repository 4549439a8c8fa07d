/*
 * Shows one card with three possible contents: an offer to turn the history on, a note for when
 * there are no recent entries, or the list of them. `useQuickStart` supplies the setting and the
 * actions, which travel down as props. The entries come from `useSearchActivity`, which is called
 * here only in the branch where the history is enabled.
 */
import { View } from 'react-native';

import { Icon, Text, TextButtonWithIcon } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { useSearchActivity } from '../SearchActivity/useSearchActivity';
import { ArrowUpView } from './ArrowUpView';
import { QuickStartRecents } from './QuickStartRecents';
import { quickStartStyles as styles, QuickStartTestIDs } from './styles';
import { useQuickStart, type QuickStartActions } from './useQuickStart';

/** Begins a booking again from an earlier one, from a search or from a favourite branch. */
export function QuickStart() {
  const quickStart = useQuickStart();
  return (
    <View style={styles.card}>
      <ArrowUpView borderColor={Colors.secondary5} backgroundColor={Colors.primaryWhite}>
        {quickStart.isSaveSearchHistoryEnabled ? (
          <QuickStartHistoryTrackingEnabled {...quickStart} />
        ) : (
          <QuickStartHistoryTrackingDisabled {...quickStart} />
        )}
      </ArrowUpView>
    </View>
  );
}

/**
 * A component of its own, so that `useSearchActivity` mounts and unmounts with the setting. Called
 * in `QuickStart` it would have to run in both states, since hooks must not be conditional.
 */
function QuickStartHistoryTrackingEnabled(quickStart: QuickStartActions) {
  const activity = useSearchActivity();
  // Hands on the same `activity` object, so that the list works with the state that was just
  // tested and not with a second instance of the hook.
  if (activity.hasRecents) return <QuickStartRecents quickStart={quickStart} activity={activity} />;
  return (
    <View style={styles.message} testID={QuickStartTestIDs.historyTrackingEnabled}>
      <Icon name="clock" size={IconSize.xxLarge} color={Colors.primary1} />
      <Text textAlign="center">{tx('dashboard_history_cell_enabled_details')}</Text>
    </View>
  );
}

/**
 * Its button leads to the settings and turns nothing on here. The card changes once the screen has
 * the focus again and the setting is read anew.
 */
function QuickStartHistoryTrackingDisabled({ trackButtonClicked }: QuickStartActions) {
  return (
    <View style={styles.message} testID={QuickStartTestIDs.historyTrackingDisabled}>
      <Text variant="bodyLgBold">{tx('dashboard_history_cell_disabled_title')}</Text>
      <Text textAlign="center">{tx('dashboard_history_cell_disabled_details')}</Text>
      <TextButtonWithIcon
        title={tx('dashboard_history_cell_track_button_title')}
        underlined
        textSize="medium"
        rightIconName="filter4"
        onPress={trackButtonClicked}
        testID={QuickStartTestIDs.historyTrackingDisabled_TrackButton}
      />
    </View>
  );
}
