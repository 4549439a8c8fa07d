/*
 * Lists the driver, the flight, and the addresses for delivery and collection, as far as the
 * reservation session has them. DriverDetails decides which blocks appear. Detail draws each of
 * them and drops empty lines, and Stop turns an address into such lines. A collection at the
 * delivery address is shown as a short note and not repeated in full.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { LogisticsStop } from '@/client-library/records';
import { Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors } from '@/design-system/theme';
import { labelled } from '@/foundation/texts';
import { tx } from '@/localization';
import { AirlineCode } from '@/state/constants/booking';
import { isCollectionEqualToDelivery } from '@/state/formatters/delivery';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { styles } from './styles';

/** Who drives, how they arrive, and where the car is brought and fetched. */
export function DriverDetails() {
  // The driver's name is joined from the parts that exist, so a missing first name leaves the last
  // name without a leading space.
  const { driverInfo, airlineInfo, vehicleLogistics } = useAppSelector(selectReservationSession);
  // Without logistics both are undefined and neither block is drawn. They are tested separately,
  // so a booking can show a delivery alone or a collection alone.
  const { delivery_info: delivery, collection_info: collection } = vehicleLogistics ?? {};
  // WALK_IN is itself an airline code, so the flight block still appears, with the text for no
  // flight and no lines. Only a missing code removes the block.
  const hasNoFlight = airlineInfo?.code === AirlineCode.WALK_IN;
  // Both forms of the collection block, the short note and the full address, carry this header.
  const collectionTitle = tx('delivery_collection_collection_details_section_title');
  return (
    <ReservationSection title={tx('reservation_review_details_section_title')}>
      <Detail
        header={tx('reservation_driver_info_title')}
        title={[driverInfo.first_name, driverInfo.last_name].filter(Boolean).join(' ')}
        lines={[
          labelled(tx('enroll_email_title'), driverInfo.mask_email_address),
          labelled(tx('enroll_phone_number_title'), driverInfo.phone?.phone_number),
        ]}
      />
      {!!airlineInfo?.code && (
        <Detail
          header={tx('reservation_review_flight_details_section_title')}
          title={hasNoFlight ? tx('flight_details_no_flight') : airlineInfo.description}
          lines={hasNoFlight ? [] : [airlineInfo.flight_number]}
        />
      )}
      {delivery && <Stop header={tx('delivery_collection_delivery_details_section_title')} stop={delivery} />}
      {collection &&
        (isCollectionEqualToDelivery(delivery, collection) ? (
          <Detail header={collectionTitle} title={tx('delivery_collection_address_same_title')} />
        ) : (
          <Stop header={collectionTitle} stop={collection} />
        ))}
    </ReservationSection>
  );
}

interface DetailProps {
  header: string;
  /**
   * Stop passes none, and its block then goes from the header straight to the lines.
   */
  title?: string;
  /** Empty ones are left out. */
  lines?: (string | undefined)[];
  /**
   * Drawn below the lines. Stop puts the phone number here because it needs a style of its own.
   */
  children?: ReactNode;
}

/**
 * The text of a line doubles as its React key, so the lines of one block have to differ. Empty
 * ones are filtered out first: an address with neither city nor postal code joins to an empty
 * string and draws no second line.
 */
const Detail = ({ header, title, lines = [], children }: DetailProps) => (
  <View style={styles.block}>
    <Text variant="allCaps">{header}</Text>
    {Boolean(title) && <Text variant="bodyBold">{title}</Text>}
    {lines.filter(Boolean).map(line => (
      <Text key={line}>{line}</Text>
    ))}
    {children}
  </View>
);

/** Where the car is brought to or fetched from. */
const Stop = ({ header, stop: { address, phone } }: { header: string; stop: LogisticsStop }) => (
  <Detail
    header={header}
    lines={[
      address.street_addresses?.filter(Boolean).join(', '),
      [address.city, address.postal].filter(Boolean).join(', '),
    ]}
  >
    {!!phone?.phone_number && (
      <Text variant="bodyLg" color={Colors.primary1}>
        {phone.phone_number}
      </Text>
    )}
  </Detail>
);
