/*
 * Holds the modals of the filters page: the requests for missing dates and times, drawn from one
 * table, and the explanation of the one-way filter. They are told apart by their modal id, which
 * is also what hideModal gets when a button closes one.
 */
import { Modal, Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { splitPlaceholderTextInMiddle } from '@/foundation/texts';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { styles } from './styles';

/**
 * A row holds the modal id, the key of the text and the key of the button, while the title is the
 * same for all rows. Another request needs just another row. The const assertion keeps the keys
 * literal, so that tx can check them.
 */
const requests = [
  [
    ModalIds.requiredDateAndTimesForVehicleAvailability,
    'select_date_time_availability_filter',
    'alert_service_error_okay',
  ],
  [
    ModalIds.requiredDatesAndTimesForApply,
    'location_filters_select_date_time_error',
    'alert_service_error_okay',
  ],
  [
    ModalIds.requiredDateAndTimesForVehicleClass,
    'select_date_time_vehicle_filters',
    'alert_service_error_okay',
  ],
  [
    ModalIds.oneWayRequiredDateAndTimes,
    'return_filter_date_time_required_modal_body',
    'return_filter_date_time_required_modal_body_close_cta',
  ],
] as const;

/** Each asks for dates and times, and says what needs them. */
export const RequiredDatesModals = () =>
  requests.map(([id, text, button]) => (
    <Modal.Root key={id} id={id}>
      <Modal.Title title={tx('return_filter_date_time_required_modal_title')} />
      <Modal.Description title={tx(text)} />
      <Modal.Button label={tx(button)} onPress={() => hideModal(id)} />
    </Modal.Root>
  ));

interface OneWayFilterModalProps {
  currentPickupLocationName: string;
  /** Leads to where another pick-up branch can be chosen. */
  onChangePickup: () => void;
}

/** Explains which return branches fit the pick-up branch. */
export function OneWayFilterModal({ currentPickupLocationName, onChangePickup }: OneWayFilterModalProps) {
  const id = ModalIds.locationFilterOneWayRentalInfo;
  // Serves Modal.Close and the secondary button. The button that changes the pick-up does not call
  // it, so hiding the modal is up to onChangePickup.
  const close = () => hideModal(id);
  // The placeholder is filled with itself, so the translated text still has a mark to split at and
  // the name can stand between the halves in bold. "Fits #{pickup_location} only" would give the
  // parts around the mark. The empty defaults cover a half that is not there.
  const [before = '', after = ''] = splitPlaceholderTextInMiddle(
    tx('eligible_with_my_pickup_location_modal_body1', null, { pickup_location: '#{pickup_location}' }),
    'pickup_location',
  );
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('eligible_with_my_pickup_location_modal_title')} />
      <Text flexStyle={styles.paragraph}>
        {/* The dictionaries write a line break as a backslash and an "n". */}
        {before.replace('\\n', '\n')}
        <Text variant="bodyBold">{currentPickupLocationName}</Text>
        {after}
      </Text>
      <Text flexStyle={styles.paragraph}>{tx('eligible_with_my_pickup_location_modal_body2')}</Text>
      <Modal.Button
        label={tx('eligible_with_my_pickup_location_modal_change_pickup_cta')}
        onPress={onChangePickup}
      />
      <Modal.Button
        variant="secondary"
        label={tx('eligible_with_my_pickup_location_modal_close_cta')}
        onPress={close}
      />
    </Modal.Root>
  );
}
