/*
 * Draws the modal for joining Kovara Plus or putting the booking into the calendar, and ties its
 * three buttons to the handlers from useJoinKovaraPlus. It holds no state of its own. No prop says
 * whether the modal is open: it is addressed by its id, and the hook shows and hides it under that
 * same id, so the two must stay equal.
 */
import { View } from 'react-native';

import { Icon, Modal, Separator, TextButton } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { styles, testIds } from './styles';
import { useJoinKovaraPlus } from './useJoinKovaraPlus';

/** After a guest's first booking: how to find it again without typing. */
export function JoinKovaraPlusModal() {
  // The hook gives more than handlers: it also decides, when the screen is in focus, whether the
  // modal opens. Without this component mounted, that check does not run.
  const { handleJoinKovaraPlus, handleAddToCalendar, trackOnClose } = useJoinKovaraPlus();
  return (
    <Modal.Root
      id={ModalIds.joinKovaraPlus}
      maxHeight="90%"
      testID={testIds.container}
      header={
        <>
          <View style={styles.icon} testID={testIds.icon}>
            <Icon name="clock" size={IconSize.xxLarge} color={Colors.primary1} />
          </View>
          <Modal.Title title={tx('reservation_confirm_modal_title')} flexStyle={styles.title} />
        </>
      }
      body={
        <>
          <Modal.Button
            label={tx('apppref_join_kovara_plus_link')}
            variant="secondary"
            onPress={handleJoinKovaraPlus}
            testID={testIds.joinButton}
          />
          <TextButton
            title={tx('reservation_confirm_modal_cal')}
            textSize="medium"
            underlined
            onPress={handleAddToCalendar}
            testID={testIds.calendarButton}
          />
          <Separator style={styles.divider} />
          <Modal.Description noFocus textAlign="center" title={tx('reservation_confirm_modal_close')} />
        </>
      }
      footer={
        <Modal.Button
          label={tx('save_res_locally_modal_close_button')}
          onPress={trackOnClose}
          testID={testIds.closeButton}
        />
      }
    />
  );
}
