/*
 * Shows the renter, the vehicle and the distance as three groups of rows, from texts that
 * readReceipt has made ready. Both props come down from RentalReceipt, and nothing is fetched or
 * kept here. A ChargeItem with an empty value renders nothing, so a renter without a membership
 * number or an account gets no row for it, while the title of the group stays.
 */
import { View } from 'react-native';

import { Separator } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { ChargeItem } from '../shared/ChargeItem';
import type { CustomerDetails, VehicleDetails } from './receipt-view';
import { ReceiptGroup } from './ReceiptGroup';
import { styles } from './styles';

/**
 * Both types are derived from what readReceipt returns, so a field renamed there no longer
 * compiles here.
 */
interface AdditionalInfoProps {
  customerDetails: CustomerDetails;
  vehicleDetails: VehicleDetails;
}

/** Who drove what, and how far. */
export function AdditionalInfo({ customerDetails: renter, vehicleDetails: vehicle }: AdditionalInfoProps) {
  // Empty street lines were dropped by readReceipt, so the join leaves no stray comma: ['4 Mill
  // Lane', ''] arrives as ['4 Mill Lane'] and reads "4 Mill Lane, Canterbury CT1 2HX".
  const { street, city, postal } = renter.address;
  // Distances are texts and are not reckoned with: the total is a field of its own, not the end
  // less the start.
  const withUnit = (distance: string) => `${distance} ${vehicle.distanceUnit}`;
  return (
    <ReservationSection title={tx('reservation_review_additional_info_section_title')}>
      <View style={[styles.block, styles.groups]}>
        <ReceiptGroup title={tx('additional_info_renter_details')}>
          <ChargeItem label={tx('additional_info_name')} value={renter.customerName} />
          <ChargeItem label={tx('additional_info_member_number')} value={renter.membershipNumber} />
          <ChargeItem label={tx('rental_receipt_account_name')} value={renter.contractName} />
          <ChargeItem
            label={tx('additional_info_address')}
            value={`${street.join(', ')}, ${city} ${postal}`}
          />
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ReceiptGroup title={tx('additional_info_vehicle_details_title')}>
          <ChargeItem label={tx('additional_info_driven_class')} value={vehicle.classDriven} />
          <ChargeItem label={tx('additional_info_charged_class')} value={vehicle.classCharged} />
          <ChargeItem label={tx('additional_info_model')} value={vehicle.makeModel} />
          <ChargeItem label={tx('additional_info_license_plate')} value={vehicle.licensePlate} />
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ReceiptGroup title={tx('additional_info_distance_title')}>
          <ChargeItem label={tx('additional_info_odometer_start')} value={withUnit(vehicle.startOdometer)} />
          <ChargeItem label={tx('additional_info_odometer_end')} value={withUnit(vehicle.endOdometer)} />
          <ChargeItem
            label={tx('additional_info_total_distance')}
            value={withUnit(vehicle.distanceTraveled)}
          />
        </ReceiptGroup>
      </View>
    </ReservationSection>
  );
}
