/*
 * Shows the driver's license as rows of caption and value, with an edit action that is offered at
 * all times. The hook delivers the dates already formatted.
 */
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { ProfileInfoCell } from './ProfileInfoCell';
import { DriversLicenseSectionTestIds, styles } from './styles';
import { useDriversLicenseSection } from './useDriversLicenseSection';

export function DriversLicenseSection() {
  const license = useDriversLicenseSection();
  // The number has a row even when it is missing, while a date without a value has none. The
  // double negation matters: a bare empty string would otherwise end up as a child outside a Text,
  // which React Native does not accept.
  return (
    <ReservationSection
      title={tx('profile_drivers_license_header')}
      editable
      onPress={license.onPressEditDriversLicense}
      editBtnTestId={DriversLicenseSectionTestIds.edit}
      containerStyle={styles.section}
      testID={DriversLicenseSectionTestIds.section}
    >
      <ProfileInfoCell title={tx('profile_license_number_title')} subText1={license.driversLicenseNumber} />
      {!!license.driversLicenseIssue && (
        <ProfileInfoCell
          title={tx('profile_edit_license_issue_date')}
          subText1={license.driversLicenseIssue}
        />
      )}
      {!!license.driversLicenseExpiration && (
        <ProfileInfoCell
          title={tx('profile_license_expiration_date_title')}
          subText1={license.driversLicenseExpiration}
        />
      )}
    </ReservationSection>
  );
}
