/*
 * Lays out a driver's details in two sections, the licence and the person, inside DriverStep.
 * Values on file go in as plain content, while the expiration date and the contact fields get the
 * driver form and so can be edited. The hook supplies the record, the form and the submit handler,
 * which DriverStep receives as onContinue.
 */
import { DriverDate } from '@/components/DriverLicenceForm/DriverInputs';
import { FormTextField } from '@/design-system/forms';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { BirthDate, ContactFields, FormSection } from '../shared/driver/DriverFields';
import { DriverStep } from '../shared/driver/DriverStep';
import { usePostCheckInConfirmDriverDetails } from './usePostCheckInConfirmDriverDetails';

/** Once somebody has checked in, only the licence's new date and the ways to reach them can change. */
export function PostCheckInDriverDetails() {
  // The rest, screen, holds the expiration rule and the submit handler.
  const { driver, driverInfo, countryName, ...screen } = usePostCheckInConfirmDriverDetails();
  // Undefined without driver info or an address. The rows below then get undefined as their
  // content, and the page still renders.
  const home = driverInfo?.address_profile;
  // Takes the first two lines by position. ['1 Main St', 'Flat 4'] fills both rows; ['1 Main St']
  // leaves addressTwo undefined, and its row is left out instead of standing empty. The empty
  // array keeps the destructuring from throwing when no address is on file.
  const [addressOne, addressTwo] = home?.street_addresses ?? [];
  return (
    <DriverStep
      driver={driver}
      onContinue={screen.onContinueSubmit}
      title={tx('check_in_confirm_driver_details_nav_title')}
      heading={tx('check_in_confirm_driver_details_screen_title')}
      closeModalId={ModalIds.checkInCloseConfirmDriverDetails}
      expiryLine="standard_expiration_date"
    >
      <FormSection title={tx('standard_drivers_license')}>
        <FormTextField label={tx('post_checkin_confirm_driver_issuing_authority')} content={countryName} />
        <FormTextField
          label={tx('post_checkin_confirm_driver_dl_number')}
          content={driverInfo?.license_profile?.license_number}
        />
        <DriverDate
          form={driver}
          formName="expirationDate"
          label={tx('standard_expiration_date')}
          validate={screen.validateExpirationDate}
        />
        <BirthDate driverInfo={driverInfo} />
      </FormSection>
      <FormSection title={tx('check_in_personal_info_title')}>
        <FormTextField label={tx('standard_country_of_residence')} content={countryName} />
        <FormTextField label={tx('standard_address_line_1')} content={addressOne} />
        {addressTwo ? <FormTextField label={tx('standard_address_line_2')} content={addressTwo} /> : null}
        <FormTextField label={tx('standard_city')} content={home?.city} />
        <FormTextField label={tx('standard_state')} content={home?.country_subdivision_code} />
        <FormTextField label={tx('standard_postal_code')} content={home?.postal} />
        <ContactFields driver={driver} />
      </FormSection>
    </DriverStep>
  );
}
