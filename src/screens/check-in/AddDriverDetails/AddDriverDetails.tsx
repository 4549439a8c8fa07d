import { Fragment } from 'react';

import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { FormFieldDropDown } from '@/design-system/forms';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { ContactFields, DriverDate, DriverText, FormSection } from '../shared/driver/DriverFields';
import { validateBirthDate, validateExpirationDate, validateIssueDate } from '../shared/driver/driver-rules';
import { DriverStep } from '../shared/driver/DriverStep';
import { HomeAddressFields } from '../shared/driver/HomeAddressFields';
import { NationalIdOrPassportForm } from '../shared/driver/NationalIdOrPassportForm/NationalIdOrPassportForm';
import { DnrModal } from '../shared/modals/DnrModal';
import { DuplicateResModal } from '../shared/modals/DuplicateResModal';
import { UnderagedDriverModal } from '../shared/modals/UnderagedDriverModal';
import { useAddDriverDetails } from './useAddDriverDetails';

/** Asks for all of a driver whom the company doesn't know yet. */
export function AddDriverDetails() {
  const screen = useAddDriverDetails();
  const { driver, licence, home, issuer, errorMessage } = screen;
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
          <DnrModal contactUs={contactUs} message={errorMessage} />
          <UnderagedDriverModal message={errorMessage} />
          <DuplicateResModal message={errorMessage} />
          <DefaultErrorModal errorMessage={errorMessage} onPressClose={screen.onErrorModalClose} />
          <DriversLicenseScannerModal {...screen.scannerModalControl} />
        </>
      }
    >
      <ScanDLButton onPress={screen.scan} />
      {/* After a scan the fields begin anew, folded around what the licence says. */}
      <Fragment key={issuer.scans}>
        <FormSection title={tx('standard_drivers_license')}>
          <LicenceFields driver={driver} licence={licence} issuingState={issuer.state} />
        </FormSection>
        {screen.nationalIdRequired && (
          <NationalIdOrPassportForm
            driver={driver}
            orderedCountriesDropdownList={home.orderedCountriesDropdownList}
          />
        )}
        <FormSection title={tx('check_in_personal_info_title')} text={tx('check_in_personal_info_text')}>
          <HomeAddressFields
            driver={driver}
            home={home}
            startState={
              home.selectedCountry?.country_iso3_code === home.defaultIssueCountry?.value
                ? home.statesAndProvincesDropdownList.find(({ value }) => value === issuer.state)
                : undefined
            }
          />
          <ContactFields driver={driver} />
        </FormSection>
      </Fragment>
    </DriverStep>
  );
}

type LicenceFieldsProps = Pick<ReturnType<typeof useAddDriverDetails>, 'driver' | 'licence'> & {
  issuingState?: string;
};

function LicenceFields({ driver, licence, issuingState }: LicenceFieldsProps) {
  const { control } = driver;
  return (
    <>
      <FormFieldDropDown
        control={control}
        formName="issuingCountry"
        label={tx('standard_issuing_country_required')}
        dropDownItems={licence.orderedCountriesDropdownList}
        preselectedItem={licence.defaultIssueCountry}
        errorMessage={tx('check_in_country_of_residence_required_error_message')}
        onSelect={licence.onIssueCountrySelected}
        useWheel
      />
      {licence.showIssuingAuthorityDropdown && (
        <FormFieldDropDown
          control={control}
          formName="issuingAuthority"
          label={tx('standard_issuing_authority_required')}
          dropDownItems={licence.issuingAuthorityOptions}
          preselectedItem={licence.issuingAuthorityOptions.find(({ value }) => value === issuingState)}
          errorMessage={tx('check_in_state_is_required_error_message')}
          useWheel
        />
      )}
      <DriverText
        driver={driver}
        formName="driverLicenseNumber"
        label={tx('standard_drivers_license_required')}
        fieldRequiredErrorMessage={tx('check_in_drivers_license_required_error_message')}
        maxLength={25}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      {licence.shouldShowExpirationDate && (
        <DriverDate
          driver={driver}
          formName="expirationDate"
          label={tx('standard_expiration_date_required_field')}
          validate={validateExpirationDate}
        />
      )}
      {licence.shouldShowIssueDate && (
        <DriverDate
          driver={driver}
          formName="issueDate"
          label={tx('standard_issue_date_required_field')}
          validate={validateIssueDate}
        />
      )}
      <DriverDate
        driver={driver}
        formName="dateOfBirth"
        label={tx('check_in_date_of_birth')}
        validate={validateBirthDate}
      />
    </>
  );
}
