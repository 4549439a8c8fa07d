/*
 * Lays out the form for a new driver: a scan button, the licence section and the personal details,
 * inside a step that owns the continue button's handler. State and actions come from
 * useAddDriverDetails, and the inputs write into one shared driver form. Two country lookups feed
 * it, licence for the place of issue and home for the address, and both start from the issuer. A
 * scan raises issuer.scans, which is the key of the licence section, so its inputs are mounted
 * again with the scanned values.
 */
import { DriverDate } from '@/components/DriverLicenceForm/DriverInputs';
import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { FormSection } from '../shared/driver/DriverFields';
import { validateBirthDate, validateExpirationDate, validateIssueDate } from '../shared/driver/driver-rules';
import { DriverStep } from '../shared/driver/DriverStep';
import { LicenceFields } from '../shared/driver/LicenceFields';
import { PersonalDetails } from '../shared/driver/PersonalDetails';
import { styles } from '../shared/driver/styles';
import { DnrModal } from '../shared/modals/DnrModal';
import { useAddDriverDetails } from './useAddDriverDetails';

/** Asks for all of a driver whom the company doesn't know yet. */
export function AddDriverDetails() {
  const screen = useAddDriverDetails();
  // The expiration and issue dates appear only when the licence object asks for them, while the
  // date of birth is always there. The issuer's state is offered as home state just while the
  // chosen home country is also the default country of issue. If the renter picks another country,
  // startState is undefined, so a state code of one country isn't looked up in the list of
  // another.
  const { driver, licence, home, issuer } = screen;
  const contactUs = useAppSelector(selectContactUs);
  return (
    <DriverStep
      driver={driver}
      onContinue={screen.onSubmit}
      title={tx('check_in_add_driver_details_nav_title')}
      heading={tx('check_in_add_driver_details_screen_title')}
      closeModalId={ModalIds.checkInCloseAddDriverDetails}
      modals={
        <>
          <DnrModal contactUs={contactUs} />
          <DriversLicenseScannerModal {...screen.scannerModalControl} />
        </>
      }
    >
      <ScanDLButton onPress={screen.scan} containerStyle={styles.scan} />
      {/* After a scan what it read begins anew, folded around what the licence says. */}
      <FormSection key={issuer.scans} title={tx('standard_drivers_license')}>
        <LicenceFields
          control={driver.control}
          licence={licence}
          issuingState={issuer.state}
          returnKeyType="next"
          onSubmitEditing={driver.onSubmitEditingHandler('driverLicenseNumber')}
        />
        {licence.shouldShowExpirationDate && (
          <DriverDate
            form={driver}
            formName="expirationDate"
            label={tx('standard_expiration_date_required_field')}
            validate={validateExpirationDate}
          />
        )}
        {licence.shouldShowIssueDate && (
          <DriverDate
            form={driver}
            formName="issueDate"
            label={tx('standard_issue_date_required_field')}
            validate={validateIssueDate}
          />
        )}
        <DriverDate
          form={driver}
          formName="dateOfBirth"
          label={tx('check_in_date_of_birth')}
          validate={validateBirthDate}
        />
      </FormSection>
      <PersonalDetails
        driver={driver}
        nationalIdRequired={screen.nationalIdRequired}
        home={home}
        scans={issuer.scans}
        startState={
          home.selectedCountry?.country_iso3_code === home.defaultIssueCountry?.value
            ? home.statesAndProvincesDropdownList.find(({ value }) => value === issuer.state)
            : undefined
        }
      />
    </DriverStep>
  );
}
