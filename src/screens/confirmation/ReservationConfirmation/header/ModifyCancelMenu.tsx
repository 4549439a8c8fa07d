/*
 * Stacks three full-width buttons: change the booking, cancel it, or go back to the dashboard. The
 * first two take their flags and handlers from useModifyCancel, while the way back is the parent's
 * handler.
 */
import { View } from 'react-native';

import { Button } from '@/design-system';
import { tx } from '@/localization';
import { ModifyCancelMenuTestIDs, styles } from './styles';
import { useModifyCancel } from './useModifyCancel';

/** The ways on, at the end of the page. */
export function ModifyCancelMenu({ onReturnToDashboardPress }: { onReturnToDashboardPress: () => void }) {
  // Both handlers of a pair go to Button along with the disabled flag, so the choice between them
  // is not made here as it is in ModifyCancelButton.
  const manage = useModifyCancel();
  return (
    <View style={styles.menu}>
      <Button
        variant="secondary"
        width="100%"
        label={tx('reservation_confirmation_modify_title')}
        disabled={!manage.canModify}
        onPress={manage.onModifyPress}
        onDisabledPress={manage.onDisabledModifyPress}
        testID={ModifyCancelMenuTestIDs.modify}
      />
      <Button
        variant="secondary"
        width="100%"
        label={tx('reservation_confirmation_cancel_reservation_action_title')}
        disabled={!manage.canCancel}
        onPress={manage.onCancelPress}
        onDisabledPress={manage.onDisabledCancelPress}
        testID={ModifyCancelMenuTestIDs.cancel}
      />
      <Button
        width="100%"
        label={tx('reservation_confirmation_return_home_action_title')}
        onPress={onReturnToDashboardPress}
      />
    </View>
  );
}
