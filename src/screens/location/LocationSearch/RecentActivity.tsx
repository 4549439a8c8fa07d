/*
 * Lists the remembered branches below a row for the current location. `useSearchActivity` supplies
 * the sections and the callbacks, and this component wires them to the rows and the modal. A swipe
 * queues a row for dismissal, an undo takes it out again, and `deleteLocation` is wired to the end
 * of the row's timer. Clearing the recent ones takes another path, through the modal's confirm
 * button.
 */
import { SectionList } from 'react-native';

import { SwipeableItem, useSearchActivity } from '@/components/SearchActivity';
import { Modal, TextButton } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import type { RecentLocation } from '@/hooks/search-activity';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { hideModal } from '@/state/app-slices';
import { getLocationFullAddress } from '@/state/formatters/addresses';
import { CurrentLocationCTA } from './CurrentLocationCTA';
import { LocationSearchCard } from './LocationSearchCard';
import { LocationSearchSection } from './LocationSearchSection';

interface RecentActivityProps {
  handleSelectPress: (branch: RecentLocation, sectionTitle?: string) => unknown;
  /**
   * Called with the id while a row renders, and returns the press handler; navigation has to wait
   * for that inner call.
   */
  onLocationDetailsPress: (id: string) => () => void;
  isOneWayReturn: boolean;
}

/** The branches that the phone remembers, and the way to those nearby. */
export function RecentActivity({
  handleSelectPress,
  onLocationDetailsPress,
  isOneWayReturn,
}: RecentActivityProps) {
  const activity = useSearchActivity();
  // The key joins activity type and id, so a branch listed under two types still has two distinct
  // keys. Only the section of type `recent` gets the clear link. With taps persisting as
  // "handled", the first tap on a row works while the keyboard is open, instead of merely closing
  // it.
  return (
    <>
      <SectionList
        {...tapsOnList}
        sections={activity.locationActivitySections}
        keyExtractor={({ id, searchActivityType }) => `${searchActivityType} ${id}`}
        ListHeaderComponent={<CurrentLocationCTA isOneWayReturn={isOneWayReturn} />}
        renderSectionHeader={({ section: { title, type } }) => (
          <LocationSearchSection title={title}>
            {type === 'recent' && (
              <TextButton
                title={tx('locations_clear_section_title')}
                underlined
                textSize="small"
                onPress={activity.onPressClear}
              />
            )}
          </LocationSearchSection>
        )}
        renderItem={({ item }) => (
          <SwipeableItem
            item={item}
            onSwipeLeft={activity.addToDismissalQueue}
            onUndoSwipe={activity.removeFromDismissalQueue}
            onTimerFinished={activity.deleteLocation}
          >
            <LocationSearchCard
              name={item.name}
              airportCode={item.airport_code}
              address={getLocationFullAddress(item.address)}
              iconName={activity.getIcon(item)}
              onSelectPress={() => handleSelectPress(item, item.sectionTitle)}
              onLocationDetailsPress={onLocationDetailsPress(item.id)}
            />
          </SwipeableItem>
        )}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
      />
      <ClearRecentsModal onConfirm={activity.onConfirmClear} />
    </>
  );
}

/**
 * Closing and cancelling do nothing but hide the modal. The confirm button calls `onConfirm` and
 * not `close`, so what follows a confirmation is up to that callback.
 */
function ClearRecentsModal({ onConfirm }: { onConfirm: () => void }) {
  // Has to name the same id as the modal's root below, since the modal is hidden by id.
  const close = () => hideModal(ModalIds.clearRecentLocationActivity);
  return (
    <Modal.Root id={ModalIds.clearRecentLocationActivity}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('locations_confirm_delete_recents_title')} />
      <Modal.Description title={tx('locations_confirm_delete_recents_message')} />
      <Modal.Button label={tx('standard_button_clear')} onPress={onConfirm} />
      <Modal.Button variant="secondary" label={tx('standard_cancel_button_title')} onPress={close} />
    </Modal.Root>
  );
}
