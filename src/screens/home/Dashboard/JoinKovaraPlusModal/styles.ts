/*
 * Test ids and looks of the join modal. The ids share the modal's name as a prefix, which keeps
 * them apart from those of other modals on the same screen.
 */
import { StyleSheet } from 'react-native';

import { Colors, Spacing, Strokes } from '@/design-system/theme';

export const testIds = {
  container: 'JoinKovaraPlusModal',
  icon: 'JoinKovaraPlusModalIcon',
  joinButton: 'JoinKovaraPlusModalJoin',
  calendarButton: 'JoinKovaraPlusModalCalendar',
  closeButton: 'JoinKovaraPlusModalClose',
} as const;

export const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: Spacing.xxSmall },
  title: { textAlign: 'center' },
  divider: {
    marginVertical: Spacing.small,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
  },
});
